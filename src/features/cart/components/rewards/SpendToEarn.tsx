import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics';
import { colors } from '@/components/kv-mobile-components';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { Caption } from '@/components/kv-mobile-components/typography';
import { useAppDispatch } from '@/core/store/hooks';
import { KvRewardsIcon } from '@/features/checkout/components/paymentIcons';
import {
  setLoyaltyBenefitEarned,
  setLoyaltyBenefitLinked,
} from '@/features/rewards/state/loyaltyBenefitsSlice';
import type { RewardsEligibility } from '../../state/cartRecords';
import { getGapToEarnStatus } from '../../state/gapToEarn';
import { useAccessibilityFocusOnBottomSheetClose } from '../line/useAccessibilityFocusOnBottomSheetClose';
import { EligibilityInfo } from './EligibilityInfo';

/** Stores for the checkout what the purchase earns, and reports each change of it. */
function useEarnedBenefit({ eligibility, nextCreditIsReward }: RewardsEligibility, isAnonymousUser: boolean) {
  const dispatch = useAppDispatch();
  const isFirst = useRef(true);
  useEffect(() => {
    const benefit = nextCreditIsReward ? 'Reward' : 'Credit';
    void dispatch(setLoyaltyBenefitEarned(eligibility ? benefit : null));
    if (!isFirst.current)
      trackEvent('gapToEarnUpdate', {
        gapToEarnStatus: getGapToEarnStatus({ eligibility, nextCreditIsReward }),
      });
    isFirst.current = false;
  }, [dispatch, eligibility, nextCreditIsReward]);

  useEffect(() => {
    void dispatch(setLoyaltyBenefitLinked(!isAnonymousUser));
  }, [dispatch, isAnonymousUser]);
}

interface SpendToEarnProps {
  eligibilityInfo: RewardsEligibility;
  isAnonymousUser: boolean;
}

/** The program's logo with the text beside it, or below it when there is little room. */
function BannerContent({ children }: PropsWithChildren) {
  const isStacked = useIsStacked();
  return (
    <View style={[styles.content, isStacked && styles.wrapping]}>
      <KvRewardsIcon width="36px" height="36px" />
      <View aria-hidden>
        <Caption bold style={styles.name}>
          KESTROVA
        </Caption>
        <Caption bold style={styles.name}>
          REWARDS®
        </Caption>
      </View>
      {!isStacked && <View style={styles.divider} />}
      <View style={isStacked ? styles.below : styles.beside}>{children}</View>
    </View>
  );
}

/** What the purchase earns in the rewards program, or how much more must be spent. */
export function SpendToEarn({ eligibilityInfo, isAnonymousUser }: SpendToEarnProps) {
  const navigation = useNavigation();
  const { element, setHasBottomSheetOpened } = useAccessibilityFocusOnBottomSheetClose();
  useEarnedBenefit(eligibilityInfo, isAnonymousUser);

  function openSheet() {
    navigation.navigate('SpendToEarnBottomSheet');
    setHasBottomSheetOpened(true);
  }

  return (
    // Keyboards and screen readers use the link inside.
    <Pressable
      ref={element}
      accessible={false}
      tabIndex={-1}
      onPress={isAnonymousUser ? openSheet : undefined}
      style={styles.banner}
    >
      <BannerContent>
        <EligibilityInfo eligibilityInfo={eligibilityInfo} isAnonymousUser={isAnonymousUser} />
      </BannerContent>
    </Pressable>
  );
}

const typicalEligibility: RewardsEligibility = {
  eligibility: true,
  nextCreditIsReward: false,
  additionalAmountToEligible: 0,
  qualifyingAmount: 0,
  minSpendAmountToEarnCredit: 0,
};
/** Hidden content must not get the focus. In a browser, `inert` keeps the keyboard out. */
const hiddenProps = { 'aria-hidden': true, inert: true };

/** The banner while it is loading. The hidden text gives it the final height for any width and font size. */
export const SpendToEarnSkeleton = ({ isGuest }: { isGuest: boolean }) => (
  <SkeletonBar style={styles.banner}>
    <BannerContent>
      <View {...hiddenProps} style={styles.hidden}>
        <EligibilityInfo eligibilityInfo={typicalEligibility} isAnonymousUser={isGuest} />
      </View>
    </BannerContent>
  </SkeletonBar>
);

const styles = StyleSheet.create({
  banner: { margin: 16, marginBottom: 0, borderRadius: 8, backgroundColor: colors.gray1 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  wrapping: { flexWrap: 'wrap' },
  beside: { flex: 1 },
  below: { width: '100%' },
  name: { fontSize: 10, lineHeight: 12 },
  divider: { alignSelf: 'stretch', width: 1, backgroundColor: colors.gray8 },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
