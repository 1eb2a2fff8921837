/*
 * Judges and adjusts a cart on its way to checkout. One request tests each line for stock and for
 * states it can't be sent to, and another works out from the priced cart how far the customer is
 * from earning a rewards credit. Claiming or revoking changes just the lists of promo codes and
 * deals in the session's checkout. No price is stored with them, because priceCart derives the
 * discounts from these lists again whenever it runs.
 */
import { Hono } from 'hono';
import type { Context } from 'hono';
import { z } from 'zod';
import { chosenStore } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { shoppingDataOf } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import { deliveryTypes } from '../world/deliveryTypes';
import { sum, toCents, toDollars } from '../world/money';
import { rewardsPlan, rewardsStatus } from '../world/rewards';
import type { CartLine } from '../world/types';
import { checkAvailability } from './changeCart';
import { ownCheckout } from './checkout';
import { unitCents } from './discounts';
import { sendItemCount } from './items';
import { priceCart } from './priceCart';

/** The app ignores the message of this key, and says itself how many are available. */
const TOO_MANY = 'error.cart.addingexceededmax.updatequantity1002';

/** Why a line can't be bought. */
const findLineError = (line: CartLine, c: Context<RetailerEnv>) => {
  // Has to come before the shipping test: it reports a SKU that findProduct doesn't know, so the
  // `!` below holds.
  const problem = checkAvailability(line.sku, line.quantity, line.fulfillmentTypeId, chosenStore(c));
  if (problem) return { errorMessageKey: TOO_MANY, errorCodeDescription: problem.message };
  const state = shoppingDataOf(c.var.session).checkout?.shippingAddress?.state ?? '';
  const isSent = line.fulfillmentTypeId !== deliveryTypes.pickup;
  if (isSent && findProduct(line.sku)!.shelf.partType.notSentTo?.includes(state))
    return {
      errorMessageKey: 'error.cart.shipping.restriction',
      errorCodeDescription: `This product cannot be shipped to ${state}.`,
    };
  return undefined;
};

const claim = z.object({ promotionId: z.string() });
/**
 * Here `promotionId` is the id of a deal and `couponId` a promo code, whereas in a claim
 * `promotionId` is the promo code itself.
 */
const revocation = z.object({ promotionId: z.string().optional(), couponId: z.string().optional() });
const isSame = (one: string) => (other: string) => one.trim().toUpperCase() === other.trim().toUpperCase();

/** The steps between the cart and the checkout: promo codes, rewards, and the check that everything is available. */
export const cartCheckoutRoutes = new Hono<RetailerEnv>()
  .get('/ecomm/b2c/v1/order/verifyForCheckout', (c) => {
    const { cart } = shoppingDataOf(c.var.session);
    // Builds pairs of a line id and its errors, which Object.fromEntries turns into an object by
    // line id.
    const errors = cart.flatMap((line) => {
      const error = findLineError(line, c);
      return error ? [[line.id, [error]]] : [];
    });
    const errorCodeDescription =
      cart.length === 0 ? 'Your cart is empty.' : 'Some items in your cart need your attention.';
    // An empty cart has no errors, so its length is tested too.
    const isEligible = cart.length > 0 && errors.length === 0;
    return c.json({
      orderEligibleForCheckout: isEligible,
      verifyOrderErrorMessage: isEligible ? null : { errorCodeDescription },
      lineItemErrorMessageList: Object.fromEntries(errors),
    });
  })

  .get('/ecomm/b2c/order/v2/rewards/eligibility', (c) => {
    const { session, state } = c.var;
    const shoppingData = shoppingDataOf(session);
    const { minimumPurchase, creditsPerReward } = rewardsPlan;
    const merchandise = sum(shoppingData.cart.map((line) => unitCents(line) * line.quantity));
    const promotions = toCents(priceCart(shoppingData, state.world).price.promotionsPrice);
    // Cores, fees, shipping and tax don't count here, just the selling price less deals and codes.
    // With a minimum of 50 dollars, goods for 60 and 15 off give 45, so 5 are still to be added.
    const qualifyingAmount = toDollars(merchandise - promotions);
    const rewards = session.customer?.rewards;
    return c.json({
      eligibility: qualifyingAmount >= minimumPurchase,
      nextCreditIsReward: !!rewards && rewardsStatus(rewards).credits === creditsPerReward - 1,
      additionalAmountToEligible: toDollars(
        Math.max(0, toCents(minimumPurchase) - toCents(qualifyingAmount)),
      ),
      qualifyingAmount,
      minSpendAmountToEarnCredit: minimumPurchase,
    });
  })

  .post('/ecomm/b2c/v1/coupons/claimCoupon', async (c) => {
    const { promotionId } = claim.parse(await c.req.json());
    const { world } = c.var.state;
    const checkout = ownCheckout(c);
    // Spaces and dashes are dropped from the input but not from the stored code, so 'save-10'
    // finds SAVE10.
    const promoCode = world.promoCodes.find(({ code }) => isSame(promotionId.replace(/[\s-]/g, ''))(code));
    if (!promoCode)
      return refuse(c, 400, { key: 'error.coupon.unknown', message: 'This promo code is not valid.' });
    if (promoCode.isExpired)
      return refuse(c, 400, { key: 'error.coupon.expired', message: 'This promo code has expired.' });
    // Claiming the code that is already there passes this test and leaves the list as it was, so a
    // repeated request succeeds.
    const other = checkout.promoCodes.find((code) => code !== promoCode.code);
    if (other)
      return refuse(c, 400, {
        key: 'error.coupon.combined',
        message: `Can't be combined with ${other}. Remove that first.`,
      });
    checkout.promoCodes = [promoCode.code];
    return sendItemCount(c);
  })

  .post('/ecomm/b2c/v1/coupons/revokeCoupon', async (c) => {
    const { promotionId = '', couponId = '' } = revocation.parse(await c.req.json());
    const checkout = ownCheckout(c);
    // Revoking something that isn't there changes nothing and still gets the item count.
    checkout.promoCodes = checkout.promoCodes.filter((code) => !isSame(couponId)(code));
    checkout.bundles = checkout.bundles.filter(({ dealId }) => dealId !== promotionId);
    return sendItemCount(c);
  });
