/*
 * Picks at most one message for a cart line by testing causes in a fixed order: whether a promo
 * code is in use at all, then the delivery method, then the discounts on the line. The first match
 * wins, so a pickup line gets the pickup message even when it also carries a deal.
 */
import { FulfillmentGroup, FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartDiscount, CartItem } from './cartRecords';

type Discount = Pick<CartDiscount, 'code' | 'itemCount'>;

/** Says why a promo code in the cart doesn't apply to a line, or that the line has several kinds of discounts. */
export function getDealMessage(
  { discountsApplied, selectedMethod }: Pick<CartItem, 'discountsApplied' | 'selectedMethod'>,
  promotions: readonly Discount[],
  deals: readonly Discount[],
): string | undefined {
  const isOnLine = ({ code }: Discount) => discountsApplied.includes(code);
  // A code that covers no item doesn't count as in use, so even a pickup line then gets no
  // message.
  if (!promotions.some(({ itemCount }) => itemCount > 0)) return undefined;
  if (selectedMethod?.groupTypeId === FulfillmentGroup.STOREORDER)
    return 'Store Pickup Is Not Eligible \nfor Promo Codes';
  if (selectedMethod?.fulfillmentTypeId === FulfillmentMethod.SAMEDAY)
    return 'Same Day Delivery Is Not Eligible \nfor Promo Codes';
  const hasPromotion = promotions.some(isOnLine);
  if (deals.some(isOnLine))
    return hasPromotion ? 'Multiple discount types applied' : 'Promo codes don’t apply to deals';
  return hasPromotion ? undefined : 'This Item Type Is Excluded \nFrom Promo Codes';
}
