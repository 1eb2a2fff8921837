import type { Context } from 'hono';
import type { RetailerEnv } from '../server/context';
import { requireCustomer } from '../server/requireCustomer';
import { toCompactDay, DAY_MS } from '../world/days';
import type { Customer, Order } from '../world/types';
import { kindsOfOrderType, orderReply, orderStatusOf } from './orderReply';

const completedCodes = ['IN_STORE_PICKED', 'DELIVERED', 'COMPLETE'];
/** The group of an order in the filter by status. */
const statusGroupOf = (order: Order) => {
  const { code } = orderStatusOf(order);
  if (code === 'RETURN' || code === 'CANCELLED') return code;
  return completedCodes.includes(code) ? 'COMPLETED' : 'INPROGRESS';
};

/** The customer's orders between two days (both included), the newest first. */
const sendMatching = (
  c: Context<RetailerEnv>,
  { profileId }: Customer,
  isWanted: (order: Order) => boolean,
  firstDay = '',
) => {
  const { fromDate = firstDay, toDate = '99991231' } = c.req.query();
  const allOrders = c.var.state.world.orders.filter((order) => order.profileId === profileId).toReversed();
  const matchingOrders = allOrders.filter(
    (order) => toCompactDay(order.date) >= fromDate && toCompactDay(order.date) <= toDate && isWanted(order),
  );
  const years = allOrders.map((order) => toCompactDay(order.date).slice(0, 4));
  return c.json({
    orders: matchingOrders.map((order) => orderReply(order, c.var.state.world, c.var.origins)),
    links: [],
    totalNoOfOrders: matchingOrders.length,
    totalNoOfPages: matchingOrders.length > 0 ? 1 : 0,
    profileOrderYearsList: [...new Set(years)],
  });
};

/** The orders of one type. Without dates, those of the last 90 days. */
export const sendOrders = requireCustomer((c, customer) => {
  const kind = kindsOfOrderType[c.req.query('order_type') as keyof typeof kindsOfOrderType];
  const firstDay = toCompactDay(new Date(Date.now() - 90 * DAY_MS));
  return sendMatching(c, customer, (order) => !kind || order.kind === kind, firstDay);
});

export const sendOrdersByStatus = requireCustomer((c, customer) => {
  const status = c.req.query('orderStatus');
  return sendMatching(c, customer, (order) => !status || statusGroupOf(order) === status);
});
