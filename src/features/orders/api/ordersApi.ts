import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { getOrderHistoryV3nabled } from '@/core/configuration/globalConfig';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getSalesChannel } from '@/core/environment/salesChannel';
import { required } from '@/core/http/required';
import { getRequest, patchRequest } from '@/core/http/requests';
import { isRejection } from '@/core/http/serviceErrors';
import { withTimeout } from '@/core/withTimeout';
import { getState } from '@/core/store/storeAccess';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import { type OrderDetails, type OrderList, OrderStatus } from '../state/orderRecords';
import { mapGetOrderDetails, mapGetUserOrders, mapGetUserOrdersV3 } from './orderMappers';
import type { OrderListReply, OrderReply } from './wire';

interface OrderNotFound {
  error: true;
  /** The lookup failed, so the order may still exist. */
  mayExist: boolean;
}

/** Rejects if the reply has no order number. The checkout would take such a reply as proof that an order was placed. */
async function readOrder(url: string, query?: Record<string, string>): Promise<OrderDetails> {
  const order = await getRequest<OrderReply>(url, query);
  required(order.orderId ?? order.transactionNumber, 'order');
  return mapGetOrderDetails(order);
}

/** Looks up an order by number and email, without a sign-in. Never rejects. */
export async function getTrackOrderDetails(
  email: string,
  orderId: string,
): Promise<OrderDetails | OrderNotFound> {
  try {
    return await readOrder(URLBuilderNew.getTrackOrderDetails(), { email_id: email, order_id: orderId });
  } catch (error) {
    notifyAboutError(error);
    return { error: true, mayExist: !isRejection(error) };
  }
}

/** An order of the signed-in customer. Null if it can't be loaded. */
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
    return await readOrder(url);
  } catch (error) {
    notifyAboutError(error);
    return null;
  }
}

/**
 * False if the request was rejected or had no answer in time. Without an answer, the order may still be cancelled.
 * `onLate` is called if the answer comes later.
 */
async function cancel(url: string, onLate?: () => void): Promise<boolean> {
  try {
    const answer = patchRequest<unknown>(url, { cancelReason: 'Cancel', salesChannel: getSalesChannel() });
    await withTimeout(answer, { onLate });
    return true;
  } catch (error) {
    notifyAboutError(error);
    return false;
  }
}

export const cancelOrder = (orderId: string, onLate?: () => void) =>
  cancel(URLBuilderNew.cancelOrder(orderId), onLate);
export const cancelShippingGroup = (orderId: string, shipmentId: string, onLate?: () => void) =>
  cancel(URLBuilderNew.cancelShipment(orderId, shipmentId), onLate);

/** The older order history, filtered by date and purchase type. */
export async function getUserOrders(query: {
  fromDate?: string;
  toDate?: string;
  order_type?: string;
}): Promise<OrderList> {
  try {
    return mapGetUserOrders(await getRequest<OrderListReply>(URLBuilderRA.getUserOrders(), query));
  } catch (error) {
    notifyAboutError(error);
    throw error;
  }
}

/** The newer order history, filtered by date and status. */
export const getUserOrdersV3 = async (query: {
  orderStatus: OrderStatus;
  fromDate?: string;
  toDate?: string;
}): Promise<OrderList> =>
  mapGetUserOrdersV3(await getRequest<OrderListReply>(URLBuilderNew.getUserOrdersV3(), query));

/** The recent orders of the signed-in customer. */
export const getRecentOrders = (): Promise<OrderList> =>
  getOrderHistoryV3nabled(getState())
    ? getUserOrdersV3({ orderStatus: OrderStatus.ALL_ORDERS })
    : getUserOrders({});
