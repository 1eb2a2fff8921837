import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics';
import { colors } from '@/components/kv-mobile-components';
import { useIsCramped } from '@/components/kv-mobile-components/hooks/useIsCramped';
import { Caption } from '@/components/kv-mobile-components/typography';
import { useAppDispatch } from '@/core/store/hooks';
import { useAccessibilityFocusOnBottomSheetClose } from '@/features/cart/components/line/useAccessibilityFocusOnBottomSheetClose';
import type { RewardsEligibility } from '@/features/cart/state/cartRecords';
import { getGapToEarnStatus } from '@/features/cart/state/gapToEarn';
import { KvRewardsIcon } from '@/features/checkout/components/payment-marks/KvRewardsIcon';
import {
  setLoyaltyBenefitEarned,
  setLoyaltyBenefitLinked,
} from '@/features/rewards/state/loyaltyBenefitsSlice';
import { EligibilityInfo } from './EligibilityInfo';

/** Keeps for checkout what the purchase earns, and reports each change of it. */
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

/** What the purchase earns in the rewards programme, or how much is missing. */
export function SpendToEarn({ eligibilityInfo, isAnonymousUser }: SpendToEarnProps) {
  const navigation = useNavigation();
  const { element, setHasBottomSheetOpened } = useAccessibilityFocusOnBottomSheetClose();
  useEarnedBenefit(eligibilityInfo, isAnonymousUser);
  const isCramped = useIsCramped();

  function openSheet() {
    navigation.navigate('SpendToEarnBottomSheet');
    setHasBottomSheetOpened(true);
  }

  return (
    // The link inside says the same to keyboards and screen readers.
    <Pressable
      ref={element}
      accessible={false}
      tabIndex={-1}
      onPress={isAnonymousUser ? openSheet : undefined}
      style={[styles.banner, isCramped && styles.wrapping]}
    >
      <KvRewardsIcon width="36px" height="36px" />
      <View aria-hidden>
        <Caption bold style={styles.name}>
          KESTROVA
        </Caption>
        <Caption bold style={styles.name}>
          REWARDS®
        </Caption>
      </View>
      {!isCramped && <View style={styles.divider} />}
      <View style={isCramped ? styles.below : styles.beside}>
        <EligibilityInfo eligibilityInfo={eligibilityInfo} isAnonymousUser={isAnonymousUser} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    margin: 16,
    marginBottom: 0,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.gray1,
  },
  wrapping: { flexWrap: 'wrap' },
  beside: { flex: 1 },
  below: { width: '100%' },
  name: { fontSize: 10, lineHeight: 12 },
  divider: { alignSelf: 'stretch', width: 1, backgroundColor: colors.gray8 },
});
