import { availableQuantity } from '../catalogue/fulfillmentOptions';
import { fitmentOf } from '../world/catalogue/fitment';
import type { DeliveryType } from '../world/deliveryTypes';
import type { ShoppingData, World } from '../world/types';
import { findVehicle } from '../world/vehicles/vehicles';

export interface WantedPart {
  type: DeliveryType;
  /** The name of the part's shelf, such as "Motor Oil". */
  shelf: string;
  quantity?: number;
}

/** Adds parts to a cart: from each shelf the first one that is in stock and fits the customer's vehicle. */
export const addParts = (shoppingData: ShoppingData, world: World, parts: WantedPart[]) => {
  const store = world.stores.find(({ storeNumber }) => storeNumber === shoppingData.storeNumber);
  const { garage, preferredVehicleId } = shoppingData;
  const { catalogVehicleId } = garage.find(({ vehicleId }) => vehicleId === preferredVehicleId) ?? {};
  const vehicle = findVehicle(catalogVehicleId);
  for (const { type, shelf, quantity = 1 } of parts) {
    const { sku } = world.products.find(
      (product) =>
        product.shelf.name === shelf &&
        (!vehicle || fitmentOf(product, vehicle) !== 'does not fit') &&
        availableQuantity(product, store, type) >= quantity,
    )!;
    shoppingData.cart.push({
      id: String(world.nextId++),
      sku,
      quantity,
      fulfillmentTypeId: type,
      catalogVehicleId,
    });
  }
};
