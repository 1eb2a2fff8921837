import { StyleSheet } from 'react-native';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { getCartBenefitsEnabled } from '@/core/configuration/globalConfig';
import { LOADING_TAGS } from '@/core/constants';
import { loyaltyAccountSelector, visitorSelector } from '@/core/session/userSlice';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { SpendToEarn } from '@/features/cart/components/rewards/SpendToEarn';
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
    return isReading ? <SkeletonBar style={[styles.place, visitor === 'guest' && styles.forGuest]} /> : null;
  return <SpendToEarn eligibilityInfo={eligibility} isAnonymousUser={visitor === 'guest' && !hasRewards} />;
}

const styles = StyleSheet.create({
  place: { height: 60, margin: 16, marginBottom: 0, borderRadius: 8 },
  // Who is asked in gets a line more.
  forGuest: { height: 74 },
});
