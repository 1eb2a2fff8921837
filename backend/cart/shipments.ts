import { findProduct } from '../world/catalogue/products';
import { deliveryTypes, type DeliveryType } from '../world/deliveryTypes';
import type { Belongings, CartLine, World } from '../world/types';
import { checkoutOf } from './checkout';

/** The lines that are picked up or sent together. */
export interface CartShipment {
  id: string;
  orderId: string;
  type: DeliveryType;
  /** The checkout's id for the way of shipping. Missing for pickup. */
  method?: ShippingMethod;
  lines: CartLine[];
}

export const shippingMethods = {
  '207': { name: 'Rush', type: deliveryTypes.sameDay },
  '206': { name: 'Next Day', type: deliveryTypes.nextDay },
  '201': { name: 'Ground', type: deliveryTypes.home },
  '208': { name: 'Freight', type: deliveryTypes.home },
} as const;
export type ShippingMethod = keyof typeof shippingMethods;

export const methodOf = ({
  sku,
  fulfillmentTypeId,
}: Pick<CartLine, 'sku' | 'fulfillmentTypeId'>): ShippingMethod | undefined => {
  if (fulfillmentTypeId === deliveryTypes.pickup) return undefined;
  if (fulfillmentTypeId === deliveryTypes.sameDay) return '207';
  if (fulfillmentTypeId === deliveryTypes.nextDay) return '206';
  return findProduct(sku)?.shelf.partType.isFreight ? '208' : '201';
};

/** The shipments of the cart: pickup first, then the fastest. */
export const shipmentsOf = (belongings: Belongings, world: World): CartShipment[] => {
  const { storeOrderId, onlineOrderId } = checkoutOf(belongings, world);
  const methods = [undefined, '207', '206', '201', '208'] as const;
  return methods.flatMap((method) => {
    const lines = belongings.cart.filter((line) => methodOf(line) === method);
    if (lines.length === 0) return [];
    const orderId = method ? onlineOrderId : storeOrderId;
    const type = method ? shippingMethods[method].type : deliveryTypes.pickup;
    return { id: `${orderId}-${method ?? 'store'}`, orderId, type, method, lines };
  });
};
