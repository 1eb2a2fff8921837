import { availableQuantity } from '../catalogue/fulfillmentOptions';
import type { Refusal } from '../server/refuse';
import { findProduct } from '../world/catalogue/products';
import { isOrderedByPhone } from '../world/catalogue/stock';
import { deliveryTypes, type DeliveryType } from '../world/deliveryTypes';
import type { ShoppingData, CartLine, Store, World } from '../world/types';
import { findVehicle } from '../world/vehicles/vehicles';

export const MAX_QUANTITY = 99;

const deliveryTexts: Record<DeliveryType, string> = {
  [deliveryTypes.pickup]: 'at your store',
  [deliveryTypes.sameDay]: 'for same day delivery',
  [deliveryTypes.nextDay]: 'for next day delivery',
  [deliveryTypes.home]: 'for home delivery',
};

/** Why a part isn't available in this quantity and by this way of delivery. Undefined if it is. */
export const checkAvailability = (
  sku: string,
  quantity: number,
  type: DeliveryType,
  store?: Store,
): Refusal | undefined => {
  const product = findProduct(sku);
  if (!product) return { key: 'error.cart.skuNotFound', message: 'This product is no longer available.' };
  if (quantity > MAX_QUANTITY)
    return {
      key: 'error.cart.addingexceededmax.updatequantity1002',
      message: `You can buy at most ${MAX_QUANTITY} of one product.`,
    };
  if (type === deliveryTypes.pickup && !store)
    return { key: 'error.cart.noStore', message: 'Please choose a store for pickup first.' };
  const available = availableQuantity(product, store, type);
  if (available >= quantity) return undefined;
  if (isOrderedByPhone(product, store))
    return {
      key: 'error.cart.orderedByPhone',
      message: 'This product can only be ordered by phone. Please call your store.',
    };
  return {
    key: 'error.cart.notEnoughStock',
    message:
      available === 0
        ? `This product is not available ${deliveryTexts[type]}.`
        : `Only ${available} available ${deliveryTexts[type]}.`,
  };
};

/** Adds the product's name to the message, for requests with several parts. */
export const addProductName = (sku: string, problem: Refusal): Refusal => ({
  ...problem,
  message: `${findProduct(sku)?.title ?? sku}: ${problem.message}`,
});

/** The last line ends the order, and the next order may have other addresses. */
export const removeLine = (shoppingData: ShoppingData, id: string) => {
  shoppingData.cart = shoppingData.cart.filter((line) => line.id !== id);
  if (shoppingData.cart.length > 0) return;
  delete shoppingData.checkout?.shippingAddress;
  delete shoppingData.checkout?.billingAddress;
};

type Addition = Omit<CartLine, 'id'>;

/**
 * Adds a part to the cart, which has one line for each SKU. `quantity` is the new total, not the number to add, so
 * that a repeated request does no harm.
 * An existing line keeps its vehicle. It also keeps its way of delivery, if the new one can't deliver the whole
 * quantity.
 */
const addLine = (
  { cart }: ShoppingData,
  world: World,
  { catalogVehicleId, ...addition }: Addition,
  store?: Store,
) => {
  const { sku, fulfillmentTypeId } = addition;
  const line = cart.find((one) => one.sku === sku);
  const vehicle = findVehicle(line?.catalogVehicleId ?? catalogVehicleId);
  const newValues = { ...addition, ...(vehicle && { catalogVehicleId: vehicle.catalogVehicleId }) };
  if (line) {
    const quantity = Math.max(line.quantity, addition.quantity);
    const isTooMuch = checkAvailability(sku, quantity, fulfillmentTypeId, store);
    Object.assign(line, newValues, { quantity }, isTooMuch && { fulfillmentTypeId: line.fulfillmentTypeId });
  } else cart.push({ id: String(world.nextId++), ...newValues });
};

/** Adds all parts or none. Returns the reason if one of them isn't available. */
export const addLines = (shoppingData: ShoppingData, world: World, additions: Addition[], store?: Store) => {
  for (const { sku, quantity, fulfillmentTypeId } of additions) {
    const problem = checkAvailability(sku, quantity, fulfillmentTypeId, store);
    if (problem) return additions.length > 1 ? addProductName(sku, problem) : problem;
  }
  for (const addition of additions) addLine(shoppingData, world, addition, store);
  return undefined;
};

/** Changes the quantity and the way of delivery. The line keeps its id and its vehicle. */
export const changeLine = (
  shoppingData: ShoppingData,
  line: CartLine,
  quantity: number,
  type: DeliveryType,
) => {
  if (quantity === 0) return removeLine(shoppingData, line.id);
  line.quantity = quantity;
  line.fulfillmentTypeId = type;
};

/** Reduces the quantity of a part. At zero, the line is removed. */
export const removePieces = (shoppingData: ShoppingData, sku: string, quantity: number) => {
  const line = shoppingData.cart.find((one) => one.sku === sku);
  if (line) changeLine(shoppingData, line, Math.max(0, line.quantity - quantity), line.fulfillmentTypeId);
};

export const countItems = ({ cart }: ShoppingData) =>
  cart.reduce((count, { quantity }) => count + quantity, 0);
