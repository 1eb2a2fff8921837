/*
 * Shows the rewards account of an order and lets a member apply or remove its balance. The
 * signed-in account comes from the store, while the ID, the balance and the order come as props.
 * Together with isOnlySth they decide which texts appear. Sheets and changes to the balance are
 * left to the parent through callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { parseRewardState } from '../../state/parseRewardState';
import { PillButton } from './PillButton';
import { RewardsBalanceInformation } from './RewardsBalanceInformation';
import { RewardsHeader } from './RewardsHeader';

/** What the order earns. Of an account whose ID was typed, only the ID is known. */
function RewardsEarnInformation({ rewardsId }: { rewardsId: string }) {
  // Without an account in the store both values are undefined, which leads to the text with the
  // ID.
  const { earnedRewardAmount, creditsPerReward } = useAppSelector(loyaltyAccountSelector) ?? {};
  // Zero is treated like a missing value, so the text never promises a $0 reward or one after 0
  // credits.
  if (!earnedRewardAmount || !creditsPerReward)
    return (
      <Caption>
        This purchase will be applied to the following ID: <Caption bold>{rewardsId}</Caption>
      </Caption>
    );
  return (
    <Caption testID="qualified-rewards-earn-information-caption">
      {`Don't forget, you'll earn a $${earnedRewardAmount} Reward after every ${creditsPerReward} credits & Bonus Rewards on select purchases.`}
    </Caption>
  );
}

interface RewardsSectionProps {
  checkoutDetails: CheckoutSummary;
  /**
   * Empty if there is no ID, which hides both the earning text and the note about orders that
   * can't use the balance.
   */
  userRewardsId: string;
  rewardBalance?: number;
  onBottomSheetOpen: (name: 'AddRewardsBottomSheet' | 'RewardsInfoBottomSheet') => void;
  onApplyRewards: () => void;
  onRemoveRewards: () => void;
}

/** The rewards account that gets the credits for the order, and its balance, which can pay for some orders. */
export function RewardsSection({
  checkoutDetails,
  userRewardsId,
  rewardBalance = 0,
  onBottomSheetOpen,
  onApplyRewards,
  onRemoveRewards,
}: RewardsSectionProps) {
  // If isOnlySth is true, a member sees the balance and its button. If it is false, the note that
  // the balance can't be used takes their place.
  const { isOnlySth } = parseRewardState(checkoutDetails, userRewardsId, rewardBalance);
  // Decides what the button does: above 0 it removes, at 0 it applies. An applied amount also
  // keeps the button enabled when the balance is 0, so that it can still be removed.
  const appliedAmount = checkoutDetails.loyaltyCard?.appliedAmount ?? 0;
  // Asks the store and not userRewardsId, because a typed ID fills that prop without making the
  // customer a member.
  const isMember = !!useAppSelector(loyaltyAccountSelector)?.rewardsId;
  return (
    <View style={styles.section}>
      <RewardsHeader
        rewardsApplied
        // A typed ID can be corrected. With a wrong one, somebody else gets the credits.
        onPress={isMember ? undefined : () => onBottomSheetOpen('AddRewardsBottomSheet')}
        onInfoIconPress={() => onBottomSheetOpen('RewardsInfoBottomSheet')}
      />
      {!!userRewardsId && (isOnlySth || !isMember) && <RewardsEarnInformation rewardsId={userRewardsId} />}
      {isMember && isOnlySth && (
        <RewardsBalanceInformation rewardBalance={rewardBalance} appliedAmount={appliedAmount}>
          <PillButton
            testID="rewards-action-button"
            disabled={rewardBalance <= 0 && !appliedAmount}
            onPress={appliedAmount ? onRemoveRewards : onApplyRewards}
          >
            {appliedAmount ? 'Remove' : 'Apply'}
          </PillButton>
        </RewardsBalanceInformation>
      )}
      {!!userRewardsId && !isOnlySth && (
        <Body
          color={colors.gray5}
          testID="not-qualified-rewards-earn-information-caption"
          style={styles.notEligible}
        >
          Your Kestrova Rewards Balance can&apos;t be used for orders that are Pick Up In Store and Same Day
          Delivery.
        </Body>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
  notEligible: { paddingTop: 12, borderTopWidth: 1, borderColor: colors.gray2 },
});
