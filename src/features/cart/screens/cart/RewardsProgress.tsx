import { getCartBenefitsEnabled } from '@/core/configuration/globalConfig';
import { loyaltyAccountSelector, visitorSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { SpendToEarn, SpendToEarnSkeleton } from '../../components/rewards/SpendToEarn';
import { rewardsEligibilitySelector } from '../../state/cartSlice';

/** Above the lines: what the cart earns. Its place is kept whether or not that can be read: they must not move. */
export function RewardsProgress() {
  const isEnabled = useAppSelector(getCartBenefitsEnabled);
  const eligibility = useAppSelector(rewardsEligibilitySelector);
  const visitor = useAppSelector(visitorSelector);
  const hasRewards = !!useAppSelector(loyaltyAccountSelector)?.rewardsId;
  if (!isEnabled) return null;
  if (!eligibility || visitor === 'unknown') return <SpendToEarnSkeleton isGuest={visitor === 'guest'} />;
  return <SpendToEarn eligibilityInfo={eligibility} isAnonymousUser={visitor === 'guest' && !hasRewards} />;
}
