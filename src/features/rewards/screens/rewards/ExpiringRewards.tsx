/*
 * Lists what the customer is about to lose: one line for the reward, one for the credits, or a box
 * that says nothing expires. The two lines are independent, so both can show at once, and the box
 * needs both to be absent. The caller supplies the values and the action of the button, which is
 * drawn in every case.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Overline, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import { Path, Svg } from '@/platform/svg';

const CalendarIcon = () => (
  <Svg aria-hidden viewBox="0 0 15 15" width={15} height={15}>
    <Path
      fill={colors.gray6}
      d="M4 0h1.500v1.500h4V0H11v1.500h2A1.500 1.500 0 0 1 14.500 3v10.500A1.500 1.500 0 0 1 13 15H2A1.500 1.500 0 0 1 .5 13.500V3A1.500 1.500 0 0 1 2 1.500h2zM2 5.500v8h11v-8zM3.500 7H6v2.500H3.500z"
    />
  </Svg>
);

interface ExpiringRewardsProps {
  /**
   * Put into the sentence as it is, so the caller formats it as a price first.
   */
  rewardAmount: string;
  /**
   * This decides whether the reward line shows: an empty string hides it, whatever `rewardAmount`
   * holds.
   */
  rewardDate: string;
  /**
   * For credits the amount decides, not the date: 0 and undefined both hide the line.
   */
  creditsAmount?: number;
  creditsDate: string;
  handleRewardsActivity: () => void;
}

/** Shows the rewards and credits that expire next. */
export const ExpiringRewards = ({
  rewardAmount,
  rewardDate,
  creditsAmount,
  creditsDate,
  handleRewardsActivity,
}: ExpiringRewardsProps) => (
  <View style={styles.section}>
    <View style={styles.row}>
      <CalendarIcon />
      <Title size={4} role="heading">
        Don’t Forget
      </Title>
    </View>
    {!!rewardDate && (
      <Body testID="expiring-rewards">
        {rewardAmount} of your balance will expire on: <Body bold>{rewardDate}</Body>
      </Body>
    )}
    {!!creditsAmount && (
      <Body testID="expiring-credits">
        {creditsAmount} of your credits will expire on: <Body bold>{creditsDate}</Body>
      </Body>
    )}
    {!rewardDate && !creditsAmount && (
      <View style={styles.nothing}>
        <Overline>No Expiring Rewards.</Overline>
      </View>
    )}
    <Button variant="secondary" onPress={handleRewardsActivity} style={styles.button}>
      VIEW PREVIOUS ACTIVITY
    </Button>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, padding: 16, paddingTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  nothing: { padding: 16, borderWidth: 1, borderRadius: 4, borderColor: colors.gray2 },
  button: { marginTop: 8 },
});
