import { randomBytes } from 'node:crypto';
import { Hono } from 'hono';
import { z } from 'zod';
import { checkoutOf } from '../cart/checkout';
import { orderDetails } from '../cart/orderDetails';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { belongingsOf } from '../server/sessions';

const question = z.object({ orderId: z.string(), payload: z.string() });

/** The shop's side of PayPal: it asks for an approval, and hears later how that went. */
export const payPalRoutes = new Hono<RetailerEnv>()
  .post('/ecomm/b2c/v1/order/paypal/lookup', (c) => {
    const { session, state, origins } = c.var;
    const { orders, totalPriceAfterGiftLoyaltyPayments: amount } = orderDetails(c);
    if (orders.length === 0)
      return refuse(c, 409, { key: 'error.order.empty', message: 'Your cart is empty.' });
    const { onlineOrderId: orderId } = checkoutOf(belongingsOf(session), state.world);
    const payload = randomBytes(24).toString('base64url');
    state.payPalApprovals.set(payload, { orderId, amount });
    return c.json({ acsURL: `${origins.payPal}/approval`, payload, orderId });
  })

  .post('/ecomm/b2c/v1/order/paypal/authenticate', async (c) => {
    const { orderId, payload } = question.parse(await c.req.json());
    const approval = c.var.state.payPalApprovals.get(payload);
    if (approval?.orderId !== orderId)
      return refuse(c, 400, { key: 'error.paypal.unknown', message: 'PayPal doesn’t know this payment.' });
    return c.json({ canceled: approval.answer !== 'approved', errorCode: '0' });
  })

  // PayPal sends the customer back here. The app sees it and closes the page.
  .get('/cartpaypalauth', (c) => c.html('<!doctype html><title>PayPal</title><p>Back to the shop…</p>'));
