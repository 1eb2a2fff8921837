import { findProduct } from '../world/catalogue/products';
import { type DeliveryType, deliveryTypes } from '../world/deliveryTypes';
import { sum, toCents } from '../world/money';
import type { ShoppingData, Bundle, CartLine, Deal, PromoCode, World } from '../world/types';

/** A deal or a promo code in the cart, also one that doesn't apply at the moment. */
export interface Discount {
  code: string;
  name: string;
  description: string;
  /** The app removes deals and promo codes by different requests. */
  isDeal: boolean;
  /** Why it doesn't apply at the moment. */
  message?: string;
  /** The discount in cents, by line id. */
  off: Map<string, number>;
}

export const unitCents = ({ sku }: Pick<CartLine, 'sku'>) => {
  const { price, salePrice } = findProduct(sku)!;
  return toCents(salePrice ?? price);
};

/**
 * Finds the deals whose parts are all in the cart. Each piece counts for one deal only. In an incomplete deal, some
 * parts are missing.
 * The order keeps deals without their parts, so that a customer who removes a part by mistake can put it back.
 */
const splitBundles = ({ cart, checkout }: ShoppingData) => {
  const bundles = checkout?.bundles ?? [];
  const remaining = new Map(cart.map(({ sku, quantity }) => [sku, quantity]));
  const complete = bundles.filter(({ parts }) => {
    if (!parts.every(({ sku, quantity }) => (remaining.get(sku) ?? 0) >= quantity)) return false;
    for (const { sku, quantity } of parts) remaining.set(sku, remaining.get(sku)! - quantity);
    return true;
  });
  const incomplete = bundles.filter(
    (bundle) => !complete.includes(bundle) && bundle.parts.some(({ sku }) => (remaining.get(sku) ?? 0) > 0),
  );
  return { complete, incomplete };
};

export const completeBundles = (shoppingData: ShoppingData): Bundle[] => splitBundles(shoppingData).complete;

const dealDiscount = ({ id, name, description }: Deal) => ({ code: id, name, description, isDeal: true });

const bundleDiscount = (shoppingData: ShoppingData, { parts }: Bundle, deal: Deal): Discount => ({
  ...dealDiscount(deal),
  off: new Map(
    parts.map(({ sku, quantity }, index) => {
      const line = shoppingData.cart.find((one) => one.sku === sku)!;
      return [line.id, Math.max(0, unitCents(line) - toCents(deal.slots[index]!.price)) * quantity];
    }),
  ),
});

/** Tells the customer why the total rises when a part of a deal is removed. */
const incompleteDealDiscount = (deal: Deal): Discount => ({
  ...dealDiscount(deal),
  message: 'Not all items of this deal are in your cart.',
  off: new Map(),
});

/** Splits an amount among the lines in proportion to their cost. The parts add up to the cent. */
const splitAmount = (amount: number, costs: [string, number][]) => {
  let [remaining, remainingCosts] = [amount, sum(costs.map(([, cost]) => cost))];
  return new Map(
    costs.map(([id, cost]) => {
      const share = remainingCosts > 0 ? Math.round((remaining * cost) / remainingCosts) : 0;
      remaining -= share;
      remainingCosts -= cost;
      return [id, share];
    }),
  );
};

/** Promo codes don't apply to these. The app says so beside each line. */
const typesWithoutCodes: DeliveryType[] = [deliveryTypes.pickup, deliveryTypes.sameDay];

const codeDiscount = (
  { cart }: ShoppingData,
  { code, description, percentOff = 0, amountOff = 0, minimum = 0, sku }: PromoCode,
  bundles: Discount[],
): Discount => {
  const costs = cart
    .filter((line) => !typesWithoutCodes.includes(line.fulfillmentTypeId) && (!sku || line.sku === sku))
    .map((line): [string, number] => [
      line.id,
      unitCents(line) * line.quantity - sum(bundles.map(({ off }) => off.get(line.id) ?? 0)),
    ]);
  const total = sum(costs.map(([, cost]) => cost));
  const discount = { code, name: code, description, isDeal: false };
  // With an empty message, the app itself says that promo codes are for deliveries only.
  if (total === 0) return { ...discount, message: '', off: new Map() };
  if (total < toCents(minimum))
    return {
      ...discount,
      message: `Add $${((toCents(minimum) - total) / 100).toFixed(2)} more to use this code.`,
      off: new Map(),
    };
  const amount = Math.min(total, toCents(amountOff) + Math.round((total * percentOff) / 100));
  return { ...discount, off: splitAmount(amount, costs) };
};

/** Deals come first. A promo code applies to the price after them. */
export const discountsOf = (shoppingData: ShoppingData, world: World): Discount[] => {
  const { promoCodes = [] } = shoppingData.checkout ?? {};
  const { complete, incomplete } = splitBundles(shoppingData);
  const toDiscounts = (bundles: Bundle[], toDiscount: (bundle: Bundle, deal: Deal) => Discount) =>
    bundles.flatMap((bundle) => {
      const deal = world.deals.find(({ id }) => id === bundle.dealId);
      return deal ? toDiscount(bundle, deal) : [];
    });
  const deals = [
    ...toDiscounts(complete, (bundle, deal) => bundleDiscount(shoppingData, bundle, deal)),
    ...toDiscounts(incomplete, (_, deal) => incompleteDealDiscount(deal)),
  ];
  const codes = world.promoCodes.filter(({ code }) => promoCodes.includes(code));
  return [...deals, ...codes.map((code) => codeDiscount(shoppingData, code, deals))];
};
