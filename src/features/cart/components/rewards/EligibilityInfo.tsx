/*
 * Chooses the text of the rewards banner from who the customer is and whether the cart earns a
 * credit. Guests are invited to sign in, whatever the cart holds. For others, the title and the
 * bar depend on `eligibility`, and the details on the account: `Progress` for those with rewards,
 * `AddRewards` for those without. The records come in as props, while the user type, the reward
 * amount and the linking setting are read from the store.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon, Tooltip, TooltipTrigger } from '@/components/kv-mobile-components';
import { Caption } from '@/components/kv-mobile-components/typography';
import { getStandaloneLinkingEnabled } from '@/core/configuration/globalConfig';
import { USER_TYPE } from '@/core/constants';
import { customerInfoSelector, loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Icon, InfoCircle } from '@/design-system';
import { useIsStreamlined } from '@/features/sign-in/components/useSignInChoice';
import { RewardsProgramToolTip } from '@/features/rewards/components/link-rewards/rewardsTooltips';
import type { RewardsEligibility } from '../../state/cartRecords';
import { GapToEarnBar } from './GapToEarnBar';

const CHECK_ICON_SIZE = 12;
/**
 * Together with the icon size, this indents the details by 12 + 5 = 17, so that they start right
 * below the title's text and not below the icon.
 */
const CHECK_ICON_MARGIN = 5;

interface EligibilityInfoProps {
  eligibilityInfo: RewardsEligibility;
  isAnonymousUser: boolean;
}

/** Invites guests to sign in. The link opens a sheet that says why. */
function Invitation() {
  const navigation = useNavigation();
  // Three pieces, because only the middle one can be pressed. The spaces around the link belong to
  // the outer pieces and must stay there.
  const [before, link, after] = useIsStreamlined()
    ? ['Make sure to ', 'sign in or create account', ' to start earning credits!']
    : ['Join today or sign-in ', 'here', ' to start earning Kestrova Rewards.'];
  return (
    <Caption>
      {before}
      {/* Inside a text, the screen readers of phones only find links. */}
      <Caption underline role="link" onPress={() => navigation.navigate('SpendToEarnBottomSheet')}>
        {link}
      </Caption>
      {after}
    </Caption>
  );
}

/** For customers who have an online account, but no rewards account. */
function AddRewards() {
  const navigation = useNavigation();
  // Without standalone linking, the same words appear as plain text, and the tooltip is still
  // offered.
  const canLink = useAppSelector(getStandaloneLinkingEnabled);
  return (
    <View style={styles.addRewards}>
      {canLink ? (
        <Pressable
          role="button"
          onPress={() => navigation.navigate('LinkRewardsBottomSheet')}
          style={styles.addLink}
        >
          <Caption underline>Add Kestrova Rewards</Caption>
        </Pressable>
      ) : (
        <Caption>Add Kestrova Rewards</Caption>
      )}
      <Tooltip
        content={<RewardsProgramToolTip />}
        backgroundColor={colors.transparent}
        closeOnContentInteraction={false}
        childrenWrapperStyle={styles.tooltip}
      >
        <TooltipTrigger>
          <View style={styles.title}>
            <Caption>to your account and start saving!</Caption>
            <Icon svg={InfoCircle} size={3} />
          </View>
        </TooltipTrigger>
      </Tooltip>
    </View>
  );
}

/**
 * The sentence about the current purchase: what it earns, or what is missing. Both forms name a
 * reward if the next credit completes one, otherwise a credit.
 */
function Progress({ eligibilityInfo }: { eligibilityInfo: RewardsEligibility }) {
  const { eligibility, nextCreditIsReward, additionalAmountToEligible } = eligibilityInfo;
  const amount = useAppSelector(loyaltyAccountSelector)?.earnedRewardAmount;
  // Without an amount, or with 0, the text says just "Reward" and never "$0 Reward".
  const reward = amount ? `$${amount} Reward` : 'Reward';
  if (eligibility)
    return <Caption>{`This purchase qualifies for a ${nextCreditIsReward ? reward : 'credit'}.`}</Caption>;
  // With an amount of 5 and 12.5 still to spend, this gives "Spend $12.50 more to earn a $5
  // Reward."
  const aim = nextCreditIsReward ? `a ${reward}` : '1 credit';
  return <Caption>{`Spend $${additionalAmountToEligible.toFixed(2)} more to earn ${aim}.`}</Caption>;
}

/** What the cart earns in the rewards program, or how much more must be spent. */
export function EligibilityInfo({ eligibilityInfo, isAnonymousUser }: EligibilityInfoProps) {
  const { userType } = useAppSelector(customerInfoSelector);
  const { eligibility, nextCreditIsReward } = eligibilityInfo;
  // Comes before the user type is looked at, so a guest sees neither the progress nor the offer to
  // add rewards.
  if (isAnonymousUser)
    return (
      <View style={styles.column}>
        <Caption bold>{"Don't Miss Out!"}</Caption>
        <Invitation />
      </View>
    );

  // `Number` lets a type stored as text match too. An undefined type becomes `NaN`, which equals
  // nothing, so that customer is treated as having rewards.
  const hasRewards = Number(userType) !== USER_TYPE.TARNEX_USER;
  const details = hasRewards ? <Progress eligibilityInfo={eligibilityInfo} /> : <AddRewards />;
  if (!eligibility)
    return (
      <View style={styles.column}>
        <Caption bold>{"You're almost there!"}</Caption>
        {details}
        <GapToEarnBar eligibilityInfo={eligibilityInfo} />
      </View>
    );

  // Used only for customers with rewards. The others get a title that names the credit itself,
  // because their details are about adding an account and don't mention it.
  const success = nextCreditIsReward ? 'Congratulations!' : 'Success';
  return (
    <View style={[styles.column, styles.spaceForBar]}>
      <View style={styles.title}>
        <SharedIcon icon={KVIconList.checkcircleOutline} size={CHECK_ICON_SIZE} color={colors.stateGreen} />
        <Caption bold>{hasRewards ? success : 'This purchase qualifies for a credit!'}</Caption>
      </View>
      <View style={styles.belowTitle}>{details}</View>
    </View>
  );
}

/**
 * In `addLink`, the negative margin cancels the padding: the area to press grows by 10 above and
 * below, and the row keeps its height.
 */
const styles = StyleSheet.create({
  column: { gap: 2 },
  // As high as with the progress bar, so that the lines of the cart don't move when the bar disappears.
  spaceForBar: { paddingVertical: 11 },
  title: { flexDirection: 'row', alignItems: 'center', gap: CHECK_ICON_MARGIN },
  belowTitle: { paddingLeft: CHECK_ICON_SIZE + CHECK_ICON_MARGIN },
  addRewards: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 10, columnGap: 4 },
  // Lies above the tooltip's trigger, which would cover this link on a narrow phone.
  addLink: { zIndex: 1, marginVertical: -10, paddingVertical: 10 },
  tooltip: { flexShrink: 1, backgroundColor: colors.transparent },
});
