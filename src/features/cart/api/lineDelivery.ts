import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import {
  getFulfillmentState,
  prepareFulfillmentOptions,
} from '@/features/fulfillment/state/fulfillmentOptions';
import {
  FulfillmentGroup,
  FulfillmentMethod,
  type SkuFulfillmentOption,
} from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartItem } from '../state/cartRecords';

const { SAMEDAY, NEXTDAY, ONLINEORDER } = FulfillmentMethod;

type DeliveryMethod = Pick<
  CartItem,
  'fulfillmentOptions' | 'selectedMethod' | 'availableQuantity' | 'nddQuantity'
>;

const noMethod: DeliveryMethod = {
  fulfillmentOptions: [],
  selectedMethod: undefined,
  availableQuantity: 0,
  nddQuantity: 0,
};

/** When the selected method has too little stock, the next slower one with any stock takes its place. */
function chooseDelivery(options: readonly SkuFulfillmentOption[], quantity: number) {
  const byType = new Map(options.map((option) => [option.fulfillmentTypeId, option]));
  const stockOf = (typeId: FulfillmentMethod) => byType.get(typeId)?.availableQty ?? 0;
  const hasTooFew = (typeId: FulfillmentMethod) => stockOf(typeId) > 0 && quantity > stockOf(typeId);
  const findInStock = (...typeIds: FulfillmentMethod[]) =>
    typeIds.map((typeId) => byType.get(typeId)).find((option) => option?.availableQty);

  let method = options.find(({ selected }) => selected);
  if (method?.fulfillmentTypeId === SAMEDAY && hasTooFew(SAMEDAY))
    method = findInStock(NEXTDAY, ONLINEORDER) ?? method;
  if (method?.fulfillmentTypeId === NEXTDAY && hasTooFew(NEXTDAY))
    method = findInStock(ONLINEORDER) ?? method;
  return { method, availableQuantity: stockOf(ONLINEORDER), nddQuantity: stockOf(NEXTDAY) };
}

function choosePickup(options: readonly SkuFulfillmentOption[]) {
  const method = options.find(({ groupTypeId }) => groupTypeId === FulfillmentGroup.STOREORDER);
  if (!method) notifyAboutError('NO BOPUS OPTION FOR STORE ORDER SELECTED');
  return { method, availableQuantity: method?.availableQty ?? 0, nddQuantity: 0 };
}

/** Finds the delivery method of a line, and how many can be delivered. */
export function parseDeliveryMethodAndQuantity(
  options: readonly SkuFulfillmentOption[],
  quantity: number,
  group: FulfillmentGroup,
): DeliveryMethod {
  const isPickup = group === FulfillmentGroup.STOREORDER;
  const { method, ...quantities } = isPickup ? choosePickup(options) : chooseDelivery(options, quantity);
  if (!method) return noMethod;
  return {
    ...quantities,
    selectedMethod: { ...method, fulfillmentState: getFulfillmentState(method) },
    fulfillmentOptions: prepareFulfillmentOptions(options),
  };
}
