import { type OrderDetails, OrderStatus, OrderType } from './orderRecords';

/** The names of the order types in the app. */
export const ORDER_TYPES = {
  ONLINEORDER: 'Online - Ship to Home',
  INSTOREORDER: 'In-Store Purchase',
  storeOrder: 'Online - Store Pickup',
} as const;

/** Filters by purchase type, for the older order history and the rewards activity. */
export const orderHistoryFilters = [
  { label: 'Show All', value: '' },
  { label: ORDER_TYPES.ONLINEORDER, value: OrderType.ONLINEORDER },
  { label: ORDER_TYPES.INSTOREORDER, value: OrderType.INSTOREORDER },
  { label: ORDER_TYPES.storeOrder, value: OrderType.STOREORDER },
  { label: 'Returns', value: OrderType.RETURNORDER },
] as const;

/** Filters by status, for the newer order history. */
export const orderStatusFilters = [
  { label: 'All Orders', value: OrderStatus.ALL_ORDERS },
  { label: 'In Progress', value: OrderStatus.IN_PROGRESS },
  { label: 'Completed', value: OrderStatus.COMPLETED },
  { label: 'Cancelled', value: OrderStatus.CANCELLED },
  { label: 'Returns', value: OrderStatus.RETURNS },
] as const;

/** The status codes for each filter. `NO_PENDING_ACTION` counts as in progress and as completed. */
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
