import { ONLINE_ORDER, STORE_ORDER } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartDiscount, CartItem } from '../state/cartRecords';
import type { DiscountReply, OrderDetailsReply } from './wire';

const ONLY_DELIVERED = 'Promo codes can only be applied to ship to home orders (exclusions may apply).';

/** The number of lines that each discount applies to, by its code. */
type DiscountCounts = ReadonlyMap<string, number>;

export function countDiscounts(items: readonly CartItem[]): DiscountCounts {
  const counts = new Map<string, number>();
  for (const { discountsApplied } of items)
    for (const code of new Set(discountsApplied)) counts.set(code, (counts.get(code) ?? 0) + 1);
  return counts;
}

export const findOrder = ({ orders = [] }: OrderDetailsReply, type: string) =>
  orders.find(({ orderType }) => orderType === type);

const withCount =
  (counts: DiscountCounts) =>
  (discount: DiscountReply): CartDiscount => ({ ...discount, itemCount: counts.get(discount.code) ?? 0 });

export const getDeals = (details: OrderDetailsReply, counts: DiscountCounts): CartDiscount[] =>
  [ONLINE_ORDER, STORE_ORDER]
    .flatMap((type) => findOrder(details, type)?.promotionInfoList ?? [])
    .map(withCount(counts));

/** Promo codes don't apply to pickup, and the customer should know why. */
const mapBopusPromotions = (coupons: readonly DiscountReply[]) =>
  coupons.map((coupon) => ({ ...coupon, discountMessage: coupon.discountMessage || ONLY_DELIVERED }));

export function getPromotions(details: OrderDetailsReply, counts: DiscountCounts): CartDiscount[] {
  const online = findOrder(details, ONLINE_ORDER)?.couponInfoList ?? [];
  const coupons =
    online.length > 0 ? online : mapBopusPromotions(findOrder(details, STORE_ORDER)?.couponInfoList ?? []);
  return coupons.map(withCount(counts));
}
