import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { deleteRequest, patchRequest } from '@/core/http/requests';
import { getErrorText } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { parseGroupTypeIdToString } from '@/features/fulfillment/state/fulfillmentTypes';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { type CartItem, getAllLines } from '../state/cartRecords';
import { sendLines } from './sendLines';

/** The body of a request that changes a line. */
export interface LineRequest {
  productId: string;
  fulfillmentTypeId?: number;
  quantity: number;
  skuId: string;
  storeNumber: string;
  vehicleId: string;
}

/** The fields that are the same in every request for a line. */
export const describeLine = ({ id, skuNumber }: CartItem) => ({
  productId: id,
  skuId: skuNumber,
  storeNumber: getStoreId(getState()),
  vehicleId: getDefaultVehicle(getState())?.vehicleId ?? '',
});

/** The error that the cart shows with a line whose change has failed. */
export interface LineFailure {
  errorMessage: string;
  /** The line's id. */
  errorItem: string;
}

const patchLine = (body: LineRequest | (Omit<LineRequest, 'quantity'> & { quantity: string })) =>
  sendLines([body], () => patchRequest(URLBuilderRA.updateItemUrl(), body));

export async function updateItemQuantity(
  change: LineRequest & { commerceItemId: string },
): Promise<LineFailure | undefined> {
  try {
    await patchLine(change);
    return undefined;
  } catch (error) {
    const { commerceItemId } = change;
    notifyAboutError(error, { ...change, lineItemId: commerceItemId });
    return { errorMessage: getErrorText(error), errorItem: commerceItemId };
  }
}

/** Changes a line's delivery method. Resolves to an error text when that fails. */
export async function changeOrderType(change: LineRequest): Promise<string | undefined> {
  const body = { ...change, quantity: String(change.quantity) };
  try {
    await patchLine(body);
    return undefined;
  } catch (error) {
    notifyAboutError(error, body);
    return getErrorText(error, 'Cannot change the order type. Please try again.');
  }
}

/** Resolves to an error text when the line can't be removed. */
export async function removeItem(lineId: string, groupTypeId: number): Promise<string | undefined> {
  const lines = getAllLines(getState().cart.fullCartData);
  const skuId = lines.find(({ commerceId }) => commerceId === lineId)?.skuNumber ?? '';
  const url = getState().globalConfig.optimizedCartItemDelete
    ? URLBuilderNew.removeItemFromCartOptimized(lineId)
    : URLBuilderNew.removeItemFromCartUrl(lineId, parseGroupTypeIdToString(groupTypeId));
  try {
    await sendLines([{ skuId, quantity: 0 }], () => deleteRequest(url));
    return undefined;
  } catch (error) {
    notifyAboutError(error, { productId: lineId });
    return getErrorText(error, 'Service error, product could not be removed. Please try again.');
  }
}
