import { getCartBenefitsEnabled } from '@/core/configuration/globalConfig';
import { loyaltyAccountSelector, visitorSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { SpendToEarn, SpendToEarnSkeleton } from '../../components/rewards/SpendToEarn';
import { rewardsEligibilitySelector } from '../../state/cartSlice';

/** What the cart earns, shown above the lines. While that is unknown, a placeholder keeps the lines in place. */
export function RewardsProgress() {
  const isEnabled = useAppSelector(getCartBenefitsEnabled);
  const eligibility = useAppSelector(rewardsEligibilitySelector);
  const visitor = useAppSelector(visitorSelector);
  const hasRewards = !!useAppSelector(loyaltyAccountSelector)?.rewardsId;
  if (!isEnabled) return null;
  if (!eligibility || visitor === 'unknown') return <SpendToEarnSkeleton isGuest={visitor === 'guest'} />;
  return <SpendToEarn eligibilityInfo={eligibility} isAnonymousUser={visitor === 'guest' && !hasRewards} />;
}
