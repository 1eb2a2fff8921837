/*
 * Splits the cart into shipments by how its lines travel. `methodOf` maps a line to a shipping
 * method, or to undefined for pickup, and `shipmentsOf` gathers the lines of each method under the
 * online order or the store order.
 */
import { findProduct } from '../world/catalogue/products';
import { deliveryTypes, type DeliveryType } from '../world/deliveryTypes';
import type { ShoppingData, CartLine, World } from '../world/types';
import { checkoutOf } from './checkout';

/** The lines that are picked up or sent together. */
export interface CartShipment {
  id: string;
  orderId: string;
  type: DeliveryType;
  /** Missing for pickup. */
  method?: ShippingMethod;
  lines: CartLine[];
}

/** The ids of the shipping methods. */
export const SAME_DAY = '207';
export const NEXT_DAY = '206';
export const GROUND = '201';
export const FREIGHT = '208';

export const shippingMethods = {
  [SAME_DAY]: { name: 'Rush', type: deliveryTypes.sameDay },
  [NEXT_DAY]: { name: 'Next Day', type: deliveryTypes.nextDay },
  [GROUND]: { name: 'Ground', type: deliveryTypes.home },
  [FREIGHT]: { name: 'Freight', type: deliveryTypes.home },
} as const;
export type ShippingMethod = keyof typeof shippingMethods;

export const methodOf = ({
  sku,
  fulfillmentTypeId,
}: Pick<CartLine, 'sku' | 'fulfillmentTypeId'>): ShippingMethod | undefined => {
  if (fulfillmentTypeId === deliveryTypes.pickup) return undefined;
  if (fulfillmentTypeId === deliveryTypes.sameDay) return SAME_DAY;
  if (fulfillmentTypeId === deliveryTypes.nextDay) return NEXT_DAY;
  // Ground and freight share the type `home`, so only the part type can tell them apart. A SKU
  // that isn't found counts as ground.
  return findProduct(sku)?.shelf.partType.isFreight ? FREIGHT : GROUND;
};

/** The shipments of the cart: pickup first, then the fastest. */
export const shipmentsOf = (shoppingData: ShoppingData, world: World): CartShipment[] => {
  const { storeOrderId, onlineOrderId } = checkoutOf(shoppingData, world);
  // The result keeps this order. A method that is missing here would drop its lines from every
  // shipment.
  const methods = [undefined, SAME_DAY, NEXT_DAY, GROUND, FREIGHT] as const;
  return methods.flatMap((method) => {
    const lines = shoppingData.cart.filter((line) => methodOf(line) === method);
    if (lines.length === 0) return [];
    const orderId = method ? onlineOrderId : storeOrderId;
    const type = method ? shippingMethods[method].type : deliveryTypes.pickup;
    // If the online order id were `A`, its next day shipment would be `A-206`. Pickup adds
    // `-store` to the store order id.
    return { id: `${orderId}-${method ?? 'store'}`, orderId, type, method, lines };
  });
};
