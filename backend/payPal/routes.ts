import { randomBytes } from 'node:crypto';
import { Hono } from 'hono';
import { z } from 'zod';
import { ownCheckout } from '../cart/checkout';
import { orderDetails } from '../cart/orderDetails';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { owner } from '../wallets/owner';
import type { ContactAddress } from '../world/types';

const lookup = z.object({ isCheckoutPageCall: z.boolean().default(true) });
const verification = z.object({ orderId: z.string(), payload: z.string(), isCheckoutPageCall: z.boolean() });

/** For a payment from the cart, the address comes from PayPal. */
const ownerAddress: ContactAddress = {
  firstName: owner.firstName,
  lastName: owner.lastName,
  phoneNumber: owner.phone.replaceAll(/\D/g, '').slice(-10),
  email: owner.email,
  address1: owner.street,
  address2: owner.extension,
  city: owner.city,
  state: owner.state,
  postalCode: owner.postalCode.slice(0, 5),
};

/** The shop's side of PayPal: it asks for an approval, and checks the answer later. */
export const payPalRoutes = new Hono<RetailerEnv>()
  .post('/ecomm/b2c/v1/order/paypal/lookup', async (c) => {
    const { isCheckoutPageCall } = lookup.parse(await c.req.json());
    const { state, origins } = c.var;
    const { orders, totalPriceAfterGiftLoyaltyPayments: amount } = orderDetails(c);
    if (orders.length === 0)
      return refuse(c, 409, { key: 'error.order.empty', message: 'Your cart is empty.' });
    const { onlineOrderId: orderId } = ownCheckout(c);
    const payload = randomBytes(24).toString('base64url');
    state.payPalApprovals.set(payload, { orderId, amount, isEstimate: !isCheckoutPageCall });
    return c.json({ acsURL: `${origins.payPal}/approval`, payload, orderId });
  })

  .post('/ecomm/b2c/v1/order/paypal/authenticate', async (c) => {
    const { orderId, payload, isCheckoutPageCall } = verification.parse(await c.req.json());
    const approval = c.var.state.payPalApprovals.get(payload);
    if (approval?.orderId !== orderId)
      return refuse(c, 400, { key: 'error.paypal.unknown', message: 'PayPal doesn’t know this payment.' });
    if (approval.answer === 'approved' && !isCheckoutPageCall)
      Object.assign(ownCheckout(c), {
        shippingAddress: ownerAddress,
        billingAddress: ownerAddress,
      });
    return c.json({ canceled: approval.answer !== 'approved', errorCode: '0' });
  })

  // PayPal redirects the customer to this page. The app then closes it.
  .get('/cartpaypalauth', (c) => c.html('<!doctype html><title>PayPal</title><p>Back to the shop…</p>'));
