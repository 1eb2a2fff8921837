import { FulfillmentMethod, FulfillmentState } from '@/features/fulfillment/state/fulfillmentRecords';
import {
  getDeliveryLabel,
  isFulfillmentOptionAvailable,
} from '@/features/fulfillment/state/fulfillmentTypes';
import { getQuantityWarning } from '@/features/fulfillment/state/quantityWarning';
import type { LineFailure } from '../api/lineApi';
import type { LineError } from '../api/wire';
import type { CartItem } from './cartRecords';
import type { CartSection } from './cartSections';

/** The message above a line. Text between two pairs of asterisks is bold. */
export interface CartLineError extends LineFailure {
  isWarning?: boolean;
}

/** The errors of the last check before checkout, by line id. */
export type VerificationErrors = Record<string, LineError[]>;

const TOO_MANY = 'error.cart.addingexceededmax.updatequantity1002';
const STORE_HAS_TOO_FEW = 'Sorry, your preferred store does not have the quantity requested for this item';
const { STOREORDER } = FulfillmentMethod;

/**
 * A part without stock for one delivery method may still come by another. The customer must not remove it as sold out.
 */
function describeOutOfStock({ selectedMethod, fulfillmentOptions }: CartItem) {
  if (selectedMethod?.fulfillmentState === FulfillmentState.BopusNearbyStores) return STORE_HAS_TOO_FEW;
  const method = getDeliveryLabel(selectedMethod?.fulfillmentTypeId);
  return method && fulfillmentOptions.some(({ available }) => available)
    ? `**${method}** is no longer available for this item`
    : 'This item is no longer available';
}

function describe({ errorMessageKey, errorCodeDescription = '' }: LineError, item: CartItem) {
  if (errorMessageKey !== TOO_MANY) return errorCodeDescription;
  const availableQuantity = item.selectedMethod?.availableQty ?? 0;
  return availableQuantity > 0
    ? `Sorry, you are Trying to add the item whose quantity is exceeding ${availableQuantity}.`
    : describeOutOfStock(item);
}

/** The message about the quantity of a line: why it was rejected, or that there are no more. */
export function getLineQuantityError(
  item: CartItem,
  verification: VerificationErrors,
  lastFailure?: LineFailure,
): CartLineError | undefined {
  const { commerceId: errorItem, quantity, selectedMethod, fulfillmentOptions } = item;
  const refusal = verification[errorItem]?.[0];
  if (refusal) return { errorMessage: describe(refusal, item), errorItem };
  if (lastFailure?.errorItem === errorItem) return lastFailure;
  if (!selectedMethod) return undefined;

  const { fulfillmentTypeId: typeId, availableQty = 0 } = selectedMethod;
  if (typeId === STOREORDER && quantity > availableQty) return { errorMessage: STORE_HAS_TOO_FEW, errorItem };
  if (!isFulfillmentOptionAvailable(selectedMethod.fulfillmentState))
    return { errorMessage: describeOutOfStock(item), errorItem };
  const warning = getQuantityWarning(quantity, selectedMethod, fulfillmentOptions);
  return warning ? { errorMessage: warning, errorItem, isWarning: true } : undefined;
}

/** The keys come from `getLineKey`. */
export type CartLineErrors = Record<
  string,
  { quantityError?: CartLineError; fulfillmentError?: { errorMessage: string } }
>;

export const getLineKey = ({ skuNumber, selectedMethod }: CartItem) =>
  `${skuNumber}${selectedMethod?.fulfillmentTypeId}`;

export const getLineErrors = (
  sections: readonly CartSection[],
  getErrors: (item: CartItem) => CartLineErrors[string],
): CartLineErrors =>
  Object.fromEntries(sections.flatMap(({ data }) => data.map((item) => [getLineKey(item), getErrors(item)])));
