import { getCartBenefitsEnabled } from '@/core/configuration/globalConfig';
import { LOADING_TAGS } from '@/core/constants';
import { loyaltyAccountSelector, visitorSelector } from '@/core/session/userSlice';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { SpendToEarn, SpendToEarnSkeleton } from '@/features/cart/components/rewards/SpendToEarn';
import { rewardsEligibilitySelector } from '@/features/cart/state/cartSlice';

/** Above the lines: what the cart earns. Its place is kept until that is read. */
export function RewardsProgress() {
  const isEnabled = useAppSelector(getCartBenefitsEnabled);
  const eligibility = useAppSelector(rewardsEligibilitySelector);
  const visitor = useAppSelector(visitorSelector);
  const hasRewards = !!useAppSelector(loyaltyAccountSelector)?.rewardsId;
  const isReading = useIsLoading(LOADING_TAGS.CART_SCREEN);
  if (!isEnabled) return null;
  if (!eligibility || visitor === 'unknown')
    return isReading ? <SpendToEarnSkeleton isGuest={visitor === 'guest'} /> : null;
  return <SpendToEarn eligibilityInfo={eligibility} isAnonymousUser={visitor === 'guest' && !hasRewards} />;
}
