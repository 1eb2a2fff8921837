/*
 * Lists the kinds of payment, and applies rewards and gift cards to the open checkout or takes
 * them off again. Nothing is charged here: the checkout only holds a flag for the rewards and the
 * numbers of the cards, and the balances change when the order is placed. Adding and removing both
 * answer with the order details after the change.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { checkCaptcha } from '../captcha/tokens';
import { ownCheckout } from '../cart/checkout';
import { orderDetails } from '../cart/orderDetails';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { rewardsStatus } from '../world/rewards';

/** Includes merchandise credits. */
const MAX_GIFT_CARDS = 4;

/** How many of each kind can pay for one order. */
const paymentOptions = [
  ...['VISA', 'MASTERCARD', 'AMERICANEXPRESS', 'DISCOVER'].map((paymentMethod) => ({
    paymentMethod,
    numberOfCardsAllowed: 1,
  })),
  { paymentMethod: 'PAYPAL', numberOfCardsAllowed: 1 },
  { paymentMethod: 'GIFTCARD', numberOfCardsAllowed: MAX_GIFT_CARDS },
  { paymentMethod: 'MERCHCARD', numberOfCardsAllowed: 1 },
  { paymentMethod: 'LOYALTYCARD', numberOfCardsAllowed: 1 },
];

/**
 * Only rewards and gift cards are added to the checkout. Another payment method fails to parse
 * here; credit cards and PayPal come with the commit request.
 */
const addition = z.discriminatedUnion('paymentMethod', [
  z.object({ paymentMethod: z.literal('LOYALTYCARD') }),
  z.object({
    paymentMethod: z.literal('GIFTCARD'),
    accountNumber: z.string(),
    pin: z.string(),
    googleRecaptchaToken: z.string().optional(),
  }),
]);

export const paymentRoutes = new Hono<RetailerEnv>()
  .get('/ecomm/b2c/v1/order/payment/options', (c) => c.json({ paymentOptionList: paymentOptions }))

  .patch('/ecomm/b2c/v1/order/payment', async (c) => {
    const { state, session } = c.var;
    const body = addition.parse(await c.req.json());
    const checkout = ownCheckout(c);
    if (body.paymentMethod === 'LOYALTYCARD') {
      // A guest has no customer account in the session and gets the same answer as a member with
      // an empty balance.
      const rewards = session.customer?.rewards;
      if (!rewards || rewardsStatus(rewards).balance === 0)
        return refuse(c, 400, {
          key: 'error.payment.noRewards',
          message: 'There are no rewards to apply to this order.',
        });
      checkout.usesRewards = true;
      return c.json(orderDetails(c));
    }

    // Comes before the card lookup, so a failed captcha gets an answer that says nothing about the
    // card.
    const refusal = checkCaptcha(c, body.googleRecaptchaToken, 'RECAPTCHA_ENFORCED_FOR_GIFT_MERCH');
    if (refusal) return refusal;
    const card = state.world.giftCards.find(({ number }) => number === body.accountNumber);
    // An unknown number and a wrong PIN share one answer, so the customer isn't told which of the
    // two was wrong.
    if (!card || card.pin !== body.pin)
      return refuse(c, 400, {
        key: 'error.payment.giftCardNotFound',
        message: 'We could not find this card. Please check its number and PIN.',
      });
    if (card.balance === 0)
      return refuse(c, 400, {
        key: 'error.payment.giftCardEmpty',
        message: 'This card has no balance left.',
      });
    // The request may be a repeated one.
    if (checkout.giftCards.includes(card.number)) return c.json(orderDetails(c));
    // Stands after the check for a repeated request. With four cards applied, sending one of them
    // again still succeeds, while a fifth card is refused.
    if (checkout.giftCards.length >= MAX_GIFT_CARDS)
      return refuse(c, 400, {
        key: 'error.payment.tooManyGiftCards',
        message: `An order takes ${MAX_GIFT_CARDS} gift cards and merchandise credits at most.`,
      });
    // Only the number is kept. The balance stays with the card itself, so it isn't reserved for
    // this checkout.
    checkout.giftCards.push(card.number);
    return c.json(orderDetails(c));
  })

  .delete('/ecomm/b2c/v1/order/payment', (c) => {
    const { paymentMethod, paymentRefToken } = c.req.query();
    const checkout = ownCheckout(c);
    // Any method other than `LOYALTYCARD` is treated as a gift card, whose number arrives as
    // `paymentRefToken`. A number that isn't applied changes nothing, so a repeated removal gives
    // the same result.
    if (paymentMethod === 'LOYALTYCARD') checkout.usesRewards = false;
    else checkout.giftCards = checkout.giftCards.filter((number) => number !== paymentRefToken);
    return c.json(orderDetails(c));
  })

  .get('/ecomm/b2c/order/v2/payment/client-token', (c) =>
    c.json({ clientToken: Buffer.from(JSON.stringify({ session: 'local' })).toString('base64') }),
  );
