import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { getOrderHistoryV3nabled } from '@/core/configuration/globalConfig';
import { SUPPORT_PHONE_NUMBER_IN_LETTERS } from '@/core/constants/retailer';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getSalesChannel } from '@/core/environment/salesChannel';
import { getRequest, patchRequest } from '@/core/http/requests';
import { getState } from '@/core/store/storeAccess';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import { showAlert } from '@/platform/alert';
import type { OrderDetails } from '../state/orderRecords';
import { mapGetOrderDetails, type RawOrder } from './orderMappers';

/** Looks an order up for anybody who knows its number and e-mail address. Never fails. */
export async function getTrackOrderDetails(
  email: string,
  orderId: string,
): Promise<OrderDetails | { error: true }> {
  try {
    const query = { email_id: email, order_id: orderId };
    return mapGetOrderDetails(await getRequest<RawOrder>(URLBuilderNew.getTrackOrderDetails(), query));
  } catch (error) {
    notifyAboutError(error);
    return { error: true };
  }
}

/** An order of the customer who is signed in; null when it can't be read. */
export async function getUserOrderDetails(
  orderId: string,
  orderType: OrderCategory,
  transactionDate: string,
  storeNumber: string,
): Promise<OrderDetails | null> {
  const query =
    orderType === OrderCategory.IN_STORE_PURCHASE
      ? { order_type: 'InStore', storeNumber, transactionDate }
      : undefined;
  try {
    const url = getOrderHistoryV3nabled(getState())
      ? URLBuilderNew.getUserOrderDetailsV2(orderId, query)
      : URLBuilderNew.getUserOrderDetails(orderId, query);
    return mapGetOrderDetails(await getRequest<RawOrder>(url));
  } catch (error) {
    notifyAboutError(error);
    return null;
  }
}

/** Says so itself when it fails. */
async function cancel(url: string): Promise<boolean> {
  try {
    await patchRequest<unknown>(url, { cancelReason: 'Cancel', salesChannel: getSalesChannel() });
    return true;
  } catch (error) {
    showAlert(
      'Kestrova',
      `SORRY, WE ARE UNABLE TO CANCEL YOUR ORDER. PLEASE CALL ${SUPPORT_PHONE_NUMBER_IN_LETTERS} FOR MORE INFORMATION.`,
    );
    notifyAboutError(error);
    return false;
  }
}

export const cancelOrder = (orderId: string) => cancel(URLBuilderNew.cancelOrder(orderId));
export const cancelShippingGroup = (orderId: string, shipmentId: string) =>
  cancel(URLBuilderNew.cancelShipment(orderId, shipmentId));
