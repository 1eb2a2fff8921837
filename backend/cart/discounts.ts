import { findProduct } from '../world/catalogue/products';
import { type DeliveryType, deliveryTypes } from '../world/deliveryTypes';
import { sum, toCents } from '../world/money';
import type { Belongings, Bundle, CartLine, Deal, PromoCode, World } from '../world/types';

/** Something that makes the cart cheaper, or would if the cart were another. */
export interface Discount {
  code: string;
  name: string;
  description: string;
  /** Deals and promo codes are taken back in different ways. */
  isDeal: boolean;
  /** Why it counts for nothing at the moment. */
  message?: string;
  /** Cents, by the id of the line. */
  off: Map<string, number>;
}

export const unitCents = ({ sku }: Pick<CartLine, 'sku'>) => {
  const { price, salePrice } = findProduct(sku)!;
  return toCents(salePrice ?? price);
};

/**
 * The deals whose parts the cart holds; no piece counts for two of them. They stay on the order without their parts: one
 * press too many on a quantity must not cost a deal for good. Broken ones have only some of their parts left.
 */
const sortBundles = ({ cart, checkout }: Belongings) => {
  const bundles = checkout?.bundles ?? [];
  const left = new Map(cart.map(({ sku, quantity }) => [sku, quantity]));
  const held = bundles.filter(({ parts }) => {
    if (!parts.every(({ sku, quantity }) => (left.get(sku) ?? 0) >= quantity)) return false;
    for (const { sku, quantity } of parts) left.set(sku, left.get(sku)! - quantity);
    return true;
  });
  const broken = bundles.filter(
    (bundle) => !held.includes(bundle) && bundle.parts.some(({ sku }) => (left.get(sku) ?? 0) > 0),
  );
  return { held, broken };
};

export const heldBundles = (belongings: Belongings): Bundle[] => sortBundles(belongings).held;

const dealDiscount = ({ id, name, description }: Deal) => ({ code: id, name, description, isDeal: true });

const bundleDiscount = (belongings: Belongings, { parts }: Bundle, deal: Deal): Discount => ({
  ...dealDiscount(deal),
  off: new Map(
    parts.map(({ sku, quantity }, index) => {
      const line = belongings.cart.find((one) => one.sku === sku)!;
      return [line.id, Math.max(0, unitCents(line) - toCents(deal.slots[index]!.price)) * quantity];
    }),
  ),
});

/** Without a word, the total would rise as a part is removed. */
const brokenDiscount = (deal: Deal): Discount => ({
  ...dealDiscount(deal),
  message: 'Not all items of this deal are in your cart.',
  off: new Map(),
});

/** Splits an amount by what the lines cost, to the last cent. */
const spread = (amount: number, costs: [string, number][]) => {
  let [left, leftCosts] = [amount, sum(costs.map(([, cost]) => cost))];
  return new Map(
    costs.map(([id, cost]) => {
      const part = leftCosts > 0 ? Math.round((left * cost) / leftCosts) : 0;
      left -= part;
      leftCosts -= cost;
      return [id, part];
    }),
  );
};

/** The app says so beside each line. */
const withoutCodes: DeliveryType[] = [deliveryTypes.pickup, deliveryTypes.sameDay];

const codeDiscount = (
  { cart }: Belongings,
  { code, description, percentOff = 0, amountOff = 0, minimum = 0, sku }: PromoCode,
  bundles: Discount[],
): Discount => {
  const costs = cart
    .filter((line) => !withoutCodes.includes(line.fulfillmentTypeId) && (!sku || line.sku === sku))
    .map((line): [string, number] => [
      line.id,
      unitCents(line) * line.quantity - sum(bundles.map(({ off }) => off.get(line.id) ?? 0)),
    ]);
  const total = sum(costs.map(([, cost]) => cost));
  const discount = { code, name: code, description, isDeal: false };
  // Without a message, the app says by itself that codes are for what is sent.
  if (total === 0) return { ...discount, message: '', off: new Map() };
  if (total < toCents(minimum))
    return {
      ...discount,
      message: `Add $${((toCents(minimum) - total) / 100).toFixed(2)} more to use this code.`,
      off: new Map(),
    };
  const amount = Math.min(total, toCents(amountOff) + Math.round((total * percentOff) / 100));
  return { ...discount, off: spread(amount, costs) };
};

/** Deals first: a promo code counts for what they leave. */
export const discountsOf = (belongings: Belongings, world: World): Discount[] => {
  const { promoCodes = [] } = belongings.checkout ?? {};
  const { held, broken } = sortBundles(belongings);
  const toDiscounts = (bundles: Bundle[], toDiscount: (bundle: Bundle, deal: Deal) => Discount) =>
    bundles.flatMap((bundle) => {
      const deal = world.deals.find(({ id }) => id === bundle.dealId);
      return deal ? toDiscount(bundle, deal) : [];
    });
  const deals = [
    ...toDiscounts(held, (bundle, deal) => bundleDiscount(belongings, bundle, deal)),
    ...toDiscounts(broken, (_, deal) => brokenDiscount(deal)),
  ];
  const codes = world.promoCodes.filter(({ code }) => promoCodes.includes(code));
  return [...deals, ...codes.map((code) => codeDiscount(belongings, code, deals))];
};
