/*
 * Draws the rewards gauge and, below it, a tile with the number of credits still missing. It takes
 * no props but reads the loyalty account from the store, so it can be drawn before there is an
 * account, with general wording and no tile.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { RewardsGauge } from '../../components/RewardsGauge';

/** Shows the progress to the next reward. */
export function CreditsCard() {
  // Without an account both values are undefined. The tile tests them with `!!`, because a bare 0
  // would be rendered as text outside a text component.
  const { earnedRewardAmount, numberOfCreditsNeedForNextReward: missing } =
    useAppSelector(loyaltyAccountSelector) ?? {};
  // An amount of 20 gives "$20 Reward"; 0 or no amount gives just "Reward".
  const reward = earnedRewardAmount ? `$${earnedRewardAmount} Reward` : 'Reward';
  return (
    <View style={styles.card}>
      <Title size={3} role="heading">
        Kestrova Rewards
      </Title>
      <Body style={styles.centred}>The road to your next {reward} starts here</Body>
      <RewardsGauge style={styles.gauge} />
      {!!missing && !!earnedRewardAmount && (
        <View style={styles.tile}>
          <Body style={styles.centred}>
            <Body bold>
              {missing} {missing > 1 ? 'credits' : 'credit'}
            </Body>{' '}
            until your next <Body bold>{reward}</Body>
          </Body>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, padding: 16 },
  centred: { textAlign: 'center' },
  // Not `width: '100%', maxWidth: 300`: a phone would calculate the height from the full width.
  gauge: { width: 300, maxWidth: '100%' },
  tile: { paddingHorizontal: 16, paddingVertical: 8, borderRadius: 4, backgroundColor: colors.gray1 },
});
