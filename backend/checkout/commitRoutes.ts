/*
 * Turns the open cart into orders. A commit is first compared with the last one, then the cart,
 * stock and addresses are checked, then gift cards and rewards are counted, and what they leave
 * goes to the chosen payment. Each refusal returns before `placeOrder` runs, so the cart is still
 * there for another try.
 */
import { Hono, type Context } from 'hono';
import { checkAvailability, addProductName } from '../cart/changeCart';
import { ownCheckout } from '../cart/checkout';
import { payWithBalances } from '../cart/payments';
import { priceCart } from '../cart/priceCart';
import { isApproved } from '../payPal/approvals';
import { chosenStore } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse, type Refusal } from '../server/refuse';
import { shoppingDataOf } from '../server/sessions';
import type { Payment } from '../world/types';
import { findRestricted } from './addressRoutes';
import { placeOrder } from './placeOrder';
import { purchaseSchema, type Purchase } from './purchase';

/**
 * The `key` field matters beyond the message: the commit route uses it to tell a refusal from a
 * payment.
 */
const refusePayment = (message: string): Refusal => ({ key: 'error.payment.refused', message });

/** Why the cart can't be ordered, apart from the payment. */
const findProblem = (c: Context<RetailerEnv>): Refusal | undefined => {
  const shoppingData = shoppingDataOf(c.var.session);
  const { cart, checkout } = shoppingData;
  if (cart.length === 0) return { key: 'error.order.empty', message: 'There is nothing in your cart.' };
  // Stock is checked again for each line at the chosen store. The first line with a problem
  // decides the answer.
  for (const { sku, quantity, fulfillmentTypeId } of cart) {
    const problem = checkAvailability(sku, quantity, fulfillmentTypeId, chosenStore(c));
    if (problem) return addProductName(sku, problem);
  }
  // A shipment without a method isn't sent, so a cart with only such shipments needs a billing
  // address but no shipping address.
  const isSent = priceCart(shoppingData, c.var.state.world).shipments.some(({ method }) => method);
  if (!checkout?.billingAddress || (isSent && !checkout.shippingAddress))
    return { key: 'error.order.noAddress', message: 'Please enter your address first.' };
  // The `!` holds because the check above has already returned if something is sent without a
  // shipping address.
  const restricted = isSent && findRestricted(shoppingData, checkout.shippingAddress!.state);
  if (restricted)
    return {
      key: 'error.order.restriction',
      message: `${restricted.title} can't be shipped to ${checkout.shippingAddress!.state}.`,
    };
  return undefined;
};

/** Takes the payment for what gift cards and rewards don't cover. Returns the reason if it is refused. */
const pay = (c: Context<RetailerEnv>, purchase: Purchase, amount: number): Payment | Refusal | undefined => {
  const method = purchase.paymentMethod.toUpperCase();
  // Here `undefined` means that nothing is left to pay, not that something failed. The caller then
  // adds no further payment.
  if (purchase.paymentType === 'GCorRewards')
    return amount === 0
      ? undefined
      : refusePayment('Your gift cards and rewards no longer cover this order. Please add another payment.');
  const { state } = c.var;
  // PayPal without a token depends on an approval for this checkout. PayPal with a token goes on
  // to the token lookup below, like a card.
  if (purchase.paymentType === 'paypal' && !purchase.paymentRefToken)
    return isApproved(state, ownCheckout(c))
      ? { method, amount }
      : refusePayment('Please choose another payment to complete your purchase.');
  const card = state.cardTokens.get(purchase.paymentRefToken);
  if (!card) return refusePayment('We could not read your card. Please enter it again.');
  if (card.refusal) return refusePayment(card.refusal);
  return { method, lastDigits: card.lastDigits, amount };
};

/** Places the open order. */
export const commitRoutes = new Hono<RetailerEnv>().post('/ecomm/b2c/order/v3/commit', async (c) => {
  // The body is read as text, because a repeat is recognized by comparing the whole text. The cart
  // must be empty too: the same text with a filled cart is a new purchase.
  const request = await c.req.text();
  const shoppingData = shoppingDataOf(c.var.session);
  const { lastPurchase } = shoppingData;
  // Browsers repeat a request by themselves when its answer is lost.
  if (lastPurchase?.request === request && shoppingData.cart.length === 0) return c.json(lastPurchase.answer);

  const purchase = purchaseSchema.parse(JSON.parse(request));
  const problem = findProblem(c);
  if (problem) return refuse(c, 409, problem);

  const { world } = c.var.state;
  const priced = priceCart(shoppingData, world);
  const balances = payWithBalances(priced, ownCheckout(c), world, c.var.session.customer?.rewards);
  // With a price of $50 and a gift card of $20, `balances.left` is 30, and only that amount goes
  // to the chosen payment.
  const payment = pay(c, purchase, balances.left);
  if (payment && 'key' in payment) return refuse(c, 402, payment);

  // The gift cards and rewards stand first in the list, so they are used up first when the
  // payments are split among the orders.
  const orders = placeOrder(c, purchase, [...balances.payments, ...(payment ? [payment] : [])]);
  const answer = {
    orders: orders.map(({ orderId, billingAddress }) => ({ orderId, billingAddress })),
  };
  // Stored only after the order is placed, so a refused request is checked afresh when it is sent
  // again.
  shoppingData.lastPurchase = { request, answer };
  return c.json(answer);
});
