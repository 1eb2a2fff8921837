import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';

interface RewardsCreditsBalanceProps {
  credits?: number;
  rewardBalance?: string;
  creditsPerReward: string;
}

export const RewardsCreditsBalance = ({
  credits = 0,
  rewardBalance = '0',
  creditsPerReward,
}: RewardsCreditsBalanceProps) => (
  <View style={styles.box}>
    <View style={styles.half}>
      <Caption style={styles.name}>Credits Earned</Caption>
      <Text style={styles.figure}>
        {credits}/{creditsPerReward}
      </Text>
    </View>
    <View style={styles.line} />
    <View style={styles.half}>
      <Caption style={styles.name}>Reward Balance</Caption>
      <Text style={styles.figure}>{formatPrice(rewardBalance)}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    paddingVertical: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.gray2,
  },
  half: { flex: 1, alignItems: 'center', justifyContent: 'space-between', gap: 4, paddingHorizontal: 8 },
  name: { textAlign: 'center' },
  line: { width: 1, backgroundColor: colors.gray2 },
  figure: { fontFamily: 'KestrovaCondensedHeavy', fontSize: 28, color: colors.black },
});
