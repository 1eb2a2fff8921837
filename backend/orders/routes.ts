import { Hono, type Context } from 'hono';
import type { RetailerEnv } from '../server/context';
import { requireCustomer } from '../server/requireCustomer';
import { refuse } from '../server/refuse';
import { cancelShipments, findOwnOrder } from './cancelOrder';
import { sendOrders, sendOrdersByStatus } from './history';
import { orderReply } from './orderReply';
import { sendWarranties } from './warranties';

const refuseUnknown = (c: Context) =>
  refuse(c, 404, {
    key: 'error.order.notFound',
    message: "Sorry, we can't find an order with those details.",
  });

const sendOwnOrder = requireCustomer((c, { profileId }) => {
  const order = c.var.state.world.orders.find(
    (one) => one.orderId === c.req.param('orderId') && one.profileId === profileId,
  );
  return order ? c.json(orderReply(order, c.var.state.world, c.var.origins)) : refuseUnknown(c);
});

const cancel = (c: Context<RetailerEnv>) => {
  const { state, session } = c.var;
  const order = findOwnOrder(state.world, session, c.req.param('orderId') ?? '');
  if (!order) return refuseUnknown(c);
  if (cancelShipments(state.world, order, c.req.param('shipmentId'))) return c.json({});
  return refuse(c, 409, {
    key: 'error.order.notCancellable',
    message: 'This order is on its way and can no longer be cancelled.',
  });
};

/** Placed orders and their warranties. */
export const orderRoutes = new Hono<RetailerEnv>()
  // For anybody who knows the number and the e-mail address.
  .get('/ecomm/b2c/v1/order/lookup', (c) => {
    const { email_id: email = '', order_id: orderId } = c.req.query();
    const { state, session, origins } = c.var;
    const order = state.world.orders.find(
      (one) =>
        one.orderId === orderId && one.billingAddress?.email.toLowerCase() === email.trim().toLowerCase(),
    );
    if (!order) return refuseUnknown(c);
    (session.foundOrderIds ??= new Set()).add(order.orderId);
    return c.json(orderReply(order, state.world, origins));
  })
  .get('/ecomm/b2c/v2/currentUser/orders', sendOrders)
  .get('/ecomm/b2c/v3/currentUser/orders', sendOrdersByStatus)
  .get('/ecomm/b2c/v1/currentUser/orders/:orderId', sendOwnOrder)
  .get('/ecomm/b2c/v2/currentUser/orders/:orderId', sendOwnOrder)
  .get('/ecomm/b2c/v1/customers/warranties', sendWarranties)
  .patch('/ecomm/b2c/v1/order/cancelOrder/:orderId', cancel)
  .patch('/ecomm/b2c/v1/order/cancelOrderShippingGroup/:orderId/:shipmentId', cancel);
