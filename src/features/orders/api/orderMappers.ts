/*
 * Maps replies of the order back end to the app's order records, for a single order as well as for
 * both forms of the order history. Both list mappers send every order through mapGetOrderDetails,
 * which converts payments and shipments; a shipment in turn converts its lines and groups them by
 * vehicle. Missing fields get neutral values along the way, so that sparse orders can still be
 * listed. Nothing here changes the reply or keeps state.
 */
import { dayjs } from '@/core/dayjs';
import { DATE_PATTERN } from '@/core/days';
import { roundToCents } from '@/core/formatters';
import { getBatteryFee } from '@/features/cart/api/getBatteryFee';
import { NO_VEHICLE } from '@/features/cart/state/cartRecords';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import { parseToOrderType } from '@/features/fulfillment/state/fulfillmentTypes';
import type {
  OrderDetails,
  OrderLine,
  OrderList,
  OrderPayment,
  OrderVehicleGroup,
  ShipmentGroup,
} from '../state/orderRecords';
import type { OrderLineReply, OrderListReply, OrderReply, ShipmentReply } from './wire';

/** Replaces a part that the back end no longer knows. The order may still be on its way. */
const UNKNOWN_PART = {
  skuDisplayName: 'Details not available',
  productId: '',
  partNumber: '',
  skuId: '',
  originalPartType: '',
} satisfies OrderLineReply['productInfo'];

/**
 * The price is text, and empty when there is no unit price, so an unknown price can't be taken for
 * 0. The quantity arrives as text: '2' becomes 2.
 */
const toLine = ({ productInfo = UNKNOWN_PART, lineItemPriceInfo, ...line }: OrderLineReply): OrderLine => ({
  name: productInfo.skuDisplayName,
  id: productInfo.productId,
  price: String(lineItemPriceInfo?.unitPrice ?? ''),
  partNumber: productInfo.partNumber,
  imageUrl: productInfo.imageUrl ?? '',
  skuNumber: productInfo.skuId,
  parentProductId: productInfo.originalPartType,
  categoryId: line.lineItemId,
  quantity: Number.parseInt(line.itemQuantity, 10),
  vehicleDisplayName: line.vehicleDisplayName,
  vehicleId: line.vehicleId,
  vehicleFit: line.vehicleFit,
  vehicleSpecific: line.vehicleSpecific,
  prop65: productInfo.prop65,
  warrantyMonths: productInfo.warrantyMonths,
  detailsUrl: productInfo.detailUrl,
});

/**
 * A Map keeps the order of insertion, so the groups appear in the order of their first lines, and
 * the lines within a group keep theirs.
 */
function groupByVehicle(lines: OrderLine[]): OrderVehicleGroup[] {
  const groups = new Map<string, OrderLine[]>();
  for (const line of lines) {
    // An empty name has to count as missing too, which ?? wouldn't do.
    const vehicleName = line.vehicleDisplayName || NO_VEHICLE;
    groups.set(vehicleName, [...(groups.get(vehicleName) ?? []), line]);
  }
  return [...groups].map(([vehicleName, items]) => ({ vehicleName, items }));
}

/** The core deposits of these lines. Undefined if the back end doesn't return them by line. */
const sumDeposits = (lines: OrderLineReply[]) => {
  // The empty list makes flatMap leave out lines without a deposit, while a deposit of 0 is kept.
  const deposits = lines.flatMap(({ lineItemPriceInfo }) => lineItemPriceInfo?.corePrice ?? []);
  // The check of the length is also needed because reduce without a start value throws on an empty
  // list.
  return deposits.length > 0 ? roundToCents(deposits.reduce((sum, deposit) => sum + deposit)) : undefined;
};

/**
 * The payments are taken out so that the spread doesn't copy them into the shipment. The computed
 * fields come after the spread and win over fields of the same name. itemsCount counts lines, not
 * pieces: four lines with quantity 2 give 4.
 */
const toShipment = ({
  shipmentPriceInfo,
  paymentInfoList: _payments,
  lineItemList = [],
  ...shipment
}: ShipmentReply): ShipmentGroup => ({
  ...shipment,
  priceInfo: { ...shipmentPriceInfo },
  corePrice: sumDeposits(lineItemList),
  estimatedDeliveryTime: lineItemList[0]?.estimatedDeliveryTime,
  itemsCount: lineItemList.length,
  products: groupByVehicle(lineItemList.map(toLine)),
});

/**
 * Gives each payment a numeric amount, so that the sum of the gift cards can't become NaN through
 * a missing one. In the account number each X turns into an asterisk: 'XXXX1234' becomes
 * '****1234'.
 */
const toPayment = (payment: Partial<OrderPayment>): OrderPayment => ({
  paymentRefToken: payment.paymentRefToken || '',
  balance: payment.balance || 0,
  paymentId: payment.paymentId || '',
  appliedAmount: payment.appliedAmount || 0,
  paymentStatus: payment.paymentStatus,
  maskedAccountNumber: payment.maskedAccountNumber?.replaceAll('X', '*') || '',
  paymentMethod: payment.paymentMethod,
  paymentType: payment.paymentType,
});

const isGiftCard = ({ paymentMethod = '' }: OrderPayment) =>
  ['GIFTCARD', 'MERCHCARD'].includes(paymentMethod);

/** An in-store purchase has no status description, so its status code is used. */
function getStatusText({ orderStatus = '', orderStatusDescription = '' }: OrderReply, type: OrderCategory) {
  if (type !== OrderCategory.IN_STORE_PURCHASE) return orderStatusDescription;
  // Only this status gets a code of its own, whatever its case; others, such as 'RETURN', pass
  // unchanged.
  return orderStatus.toLowerCase() === 'picked' ? 'IN_STORE_PICKED' : orderStatus;
}

/**
 * Without shipments, the order has no payments, both discounts are 0 and the list of shipment
 * groups is empty.
 */
export function mapGetOrderDetails(order: OrderReply): OrderDetails {
  const { shipmentInfoList: shipments = [], orderPriceInfo = {} } = order;
  const orderType = parseToOrderType(order.orderType);
  // Every shipment repeats the payments of the whole order.
  const payments = (shipments[0]?.paymentInfoList ?? []).map(toPayment);
  // Starts at 0, so an order without gift cards gets a discount of 0.
  const paidByGiftCards = payments
    .filter(isGiftCard)
    .reduce((sum, { appliedAmount }) => sum + appliedAmount, 0);
  return {
    paymentsInformation: payments,
    orderDate: order.orderSubmittedDate || '',
    orderType,
    orderStatusDescription: getStatusText(order, orderType),
    storeNumber: order.storeNumber || '',
    orderId: order.orderId || '',
    shippingAddress: order.shippingAddress,
    billingAddress: order.billingAddress,
    transactionNumber: order.transactionNumber || null,
    transactionDate: order.transactionDate ?? '',
    orderPrice: {
      ...orderPriceInfo,
      giftCardDiscount: roundToCents(paidByGiftCards),
      rewardsDiscount:
        payments.find(({ paymentMethod }) => paymentMethod === 'LOYALTYCARD')?.appliedAmount ?? 0,
      stateBatteryTax: getBatteryFee(orderPriceInfo),
    },
    shipmentGroups: shipments.map(toShipment),
    orderStatus: order.orderStatus || 'UNKNOWN_STATUS',
  };
}

/**
 * An empty or unreadable date gives NaN, which would make the comparison in the sort meaningless.
 * As 0 it counts as 1970, so such orders come after the dated ones.
 */
const toTime = ({ orderDate }: OrderDetails) => dayjs(orderDate, DATE_PATTERN).valueOf() || 0;

/**
 * Copies the list first, because sort works in place. Orders with equal times keep their order.
 */
const sortUserOrder = (orders: OrderDetails[]) =>
  [...orders].sort((one, other) => toTime(other) - toTime(one));

export function mapGetUserOrders(reply: OrderListReply): OrderList {
  // An empty list passes, as a customer may have no orders; only a missing one is an error.
  if (!reply.orders) throw new Error('The reply has no orders');
  // The links come last to replace the empty list that mapGetUserOrdersV3 sets.
  return { ...mapGetUserOrdersV3(reply), links: reply.links };
}

/**
 * A missing list counts as empty here. The totals are those of the back end, not the length of
 * this list, so they can be higher when the reply holds just one page.
 */
export const mapGetUserOrdersV3 = (reply: OrderListReply): OrderList => ({
  links: [],
  orders: sortUserOrder((reply.orders ?? []).map(mapGetOrderDetails)),
  itemsCount: reply.totalNoOfOrders ?? 0,
  pagesCount: reply.totalNoOfPages ?? 0,
  profileOrderYearsList: reply.profileOrderYearsList ?? [],
});
