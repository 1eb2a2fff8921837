import { getCartBenefitsEnabled } from '@/core/configuration/globalConfig';
import { loyaltyAccountSelector, visitorSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { SpendToEarn } from '@/features/cart/components/rewards/SpendToEarn';
import { rewardsEligibilitySelector } from '@/features/cart/state/cartSlice';

/** Above the lines, once it is known who the customer is and what the cart earns. */
export function RewardsProgress() {
  const isEnabled = useAppSelector(getCartBenefitsEnabled);
  const eligibility = useAppSelector(rewardsEligibilitySelector);
  const visitor = useAppSelector(visitorSelector);
  const hasRewards = !!useAppSelector(loyaltyAccountSelector)?.rewardsId;
  if (!isEnabled || !eligibility || visitor === 'unknown') return null;
  return <SpendToEarn eligibilityInfo={eligibility} isAnonymousUser={visitor === 'guest' && !hasRewards} />;
}
