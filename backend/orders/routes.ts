import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { orderReply } from './orderReply';

/** Placed orders and their warranties. */
export const orderRoutes = new Hono<RetailerEnv>()
  // For everybody who knows both the number and the e-mail address.
  .get('/ecomm/b2c/v1/order/lookup', (c) => {
    const { email_id: email = '', order_id: orderId } = c.req.query();
    const order = c.var.state.world.orders.find(
      (one) =>
        one.orderId === orderId && one.billingAddress?.email.toLowerCase() === email.trim().toLowerCase(),
    );
    if (!order)
      return refuse(c, 404, {
        key: 'error.order.notFound',
        message: "Sorry, we can't find an order with those details.",
      });
    return c.json(orderReply(order, c.var.origins));
  });
