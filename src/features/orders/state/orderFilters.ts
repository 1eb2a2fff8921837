import { type OrderDetails, OrderStatus, OrderType } from './orderRecords';

/** How the app names the kinds of orders. */
export const ORDER_TYPES = {
  ONLINEORDER: 'Online - Ship to Home',
  INSTOREORDER: 'In-Store Purchase',
  storeOrder: 'Online - Store Pickup',
} as const;

/** The kinds of purchases, for the older history and the rewards activity. */
export const orderHistoryFilters = [
  { label: 'Show All', value: '' },
  { label: ORDER_TYPES.ONLINEORDER, value: OrderType.ONLINEORDER },
  { label: ORDER_TYPES.INSTOREORDER, value: OrderType.INSTOREORDER },
  { label: ORDER_TYPES.storeOrder, value: OrderType.STOREORDER },
  { label: 'Returns', value: OrderType.RETURNORDER },
] as const;

/** The states, for the newer history. */
export const orderStatusFilters = [
  { label: 'All Orders', value: OrderStatus.ALL_ORDERS },
  { label: 'In Progress', value: OrderStatus.IN_PROGRESS },
  { label: 'Completed', value: OrderStatus.COMPLETED },
  { label: 'Cancelled', value: OrderStatus.CANCELLED },
  { label: 'Returns', value: OrderStatus.RETURNS },
] as const;

/** Which status codes each of them keeps. An order without pending action counts as both under way and done. */
const orderHistoryStatusDescriptionsV3: Record<OrderStatus, readonly string[] | undefined> = {
  [OrderStatus.ALL_ORDERS]: undefined,
  [OrderStatus.IN_PROGRESS]: [
    'PROCESSING',
    'PENDING_SHIPMENT',
    'NO_PENDING_ACTION',
    'READY',
    'OUT_FOR_DELIVERY',
    'SHIPPED_MULTIPLE',
    'UNKNOWN_STATUS',
    'DELAYED',
    'ISSUE_WITH_DELIVERY',
    'UNDELIVERABLE',
  ],
  [OrderStatus.COMPLETED]: [
    'IN_STORE_PICKED',
    'DELIVERED',
    'NO_PENDING_ACTION',
    'COMPLETE',
    'DELIVERED_MULTIPLE',
  ],
  [OrderStatus.CANCELLED]: ['REMOVED', 'CANCELLED'],
  [OrderStatus.RETURNS]: ['RETURN'],
};

export function filterOrderStatus(orders: OrderDetails[], status: OrderStatus): OrderDetails[] {
  const codes = orderHistoryStatusDescriptionsV3[status];
  return codes ? orders.filter(({ orderStatus }) => codes.includes(orderStatus)) : orders;
}
