import { availableQuantity } from '../catalogue/fulfillmentOptions';
import type { DeliveryType } from '../world/deliveryTypes';
import type { Belongings, World } from '../world/types';

export interface WantedPart {
  type: DeliveryType;
  /** The name of its shelf. */
  shelf: string;
  quantity?: number;
}

/** Puts parts into a cart: the first of each shelf that can be had like this. */
export const addParts = (belongings: Belongings, world: World, parts: WantedPart[]) => {
  const store = world.stores.find(({ storeNumber }) => storeNumber === belongings.storeNumber);
  for (const { type, shelf, quantity = 1 } of parts) {
    const { sku } = world.products.find(
      (product) => product.shelf.name === shelf && availableQuantity(product, store, type) >= quantity,
    )!;
    belongings.cart.push({ id: String(world.nextId++), sku, quantity, fulfillmentTypeId: type });
  }
};
