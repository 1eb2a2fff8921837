import type { Context } from 'hono';
import { priceCart, shippingFee } from '../cart/priceCart';
import {
  FREIGHT,
  GROUND,
  NEXT_DAY,
  SAME_DAY,
  shippingMethods,
  type CartShipment,
  type ShippingMethod,
} from '../cart/shipments';
import { deliveryDay } from '../catalogue/deliveryDay';
import { availableQuantity } from '../catalogue/fulfillmentOptions';
import { chosenStore } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { shoppingDataOf } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import { toTimestamp } from '../world/days';
import { deliveryTypes } from '../world/deliveryTypes';
import { toDollars } from '../world/money';
import type { CartLine } from '../world/types';

const namesForCustomers: Record<ShippingMethod, string> = {
  [SAME_DAY]: 'Same Day Delivery',
  [NEXT_DAY]: 'Next Day Delivery',
  [GROUND]: 'Standard Delivery',
  [FREIGHT]: 'Freight Delivery',
};

/** The store's own drivers only go to ZIP codes that begin like the store's. */
const isNearStore = (
  c: Context<RetailerEnv>,
  zip = shoppingDataOf(c.var.session).checkout?.shippingAddress?.postalCode,
) => !zip || zip.slice(0, 3) === chosenStore(c)?.zip.slice(0, 3);

const canShip = (c: Context<RetailerEnv>, line: CartLine, method: ShippingMethod) => {
  const product = findProduct(line.sku)!;
  const { isFreight = false } = product.shelf.partType;
  if (isFreight !== (method === FREIGHT)) return false;
  if (method === SAME_DAY && !isNearStore(c)) return false;
  return availableQuantity(product, chosenStore(c), shippingMethods[method].type) >= line.quantity;
};

/** The methods by which the whole shipment can go, the slowest first. */
export const methodsFor = (c: Context<RetailerEnv>, lines: CartLine[]) =>
  ([GROUND, FREIGHT, NEXT_DAY, SAME_DAY] as const).filter((method) =>
    lines.every((line) => canShip(c, line, method)),
  );

/** The first part that can only be delivered by the store's own drivers, if they don't go to this address. */
export const findUndeliverable = (c: Context<RetailerEnv>, zip: string) =>
  shoppingDataOf(c.var.session).cart.find(
    (line) =>
      line.fulfillmentTypeId === deliveryTypes.sameDay &&
      !isNearStore(c, zip) &&
      !canShip(c, line, NEXT_DAY) &&
      !canShip(c, line, GROUND),
  );

/** Changes same day delivery to another way if the store's drivers don't go to the new address. */
export const replaceSameDay = (c: Context<RetailerEnv>) => {
  for (const line of shoppingDataOf(c.var.session).cart) {
    if (line.fulfillmentTypeId !== deliveryTypes.sameDay || canShip(c, line, SAME_DAY)) continue;
    line.fulfillmentTypeId = canShip(c, line, NEXT_DAY) ? deliveryTypes.nextDay : deliveryTypes.home;
  }
};

/** The chosen method of each shipment, and the other available ones. */
export const shippingOptions = (c: Context<RetailerEnv>) => {
  const store = chosenStore(c);
  const { shipments, shippedMerchandise } = priceCart(shoppingDataOf(c.var.session), c.var.state.world);
  const toMethod = (id: ShippingMethod, { method, lines }: CartShipment) => {
    const fee = shippingFee(id, 0);
    const isFree = shippingFee(id, shippedMerchandise) === 0;
    return {
      shippingMethodId: id,
      shippingMethod: shippingMethods[id].name,
      shippingMethodName: namesForCustomers[id],
      estimatedDeliveryDate: toTimestamp(
        deliveryDay(lines, shippingMethods[id].type, store),
        '12:00',
        store?.timeZone,
      ),
      amount: toDollars(fee),
      amountAfterDiscount: isFree ? 0 : toDollars(fee),
      discounted: isFree,
      selected: id === method,
    };
  };
  const deliveries = shipments.filter(({ method }) => method !== undefined);
  return {
    oneShipment: shipments.length === 1,
    orderSipmentOptionList: deliveries.map((shipment) => ({
      orderId: shipment.orderId,
      shippingGroupId: shipment.id,
      selectedShippingMethodId: shipment.method,
      availableShippingMethods: methodsFor(c, shipment.lines).map((id) => toMethod(id, shipment)),
    })),
  };
};
