import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { DATE_PATTERN } from '@/core/days';
import { formatPrice, formatTransactionDate } from '@/core/formatters';
import type { RewardsActivityLine } from '../../api/rewardsActivity';
import { formatCredits } from '../../state/activityRows';

interface RewardsActivityListItemProps {
  reward: RewardsActivityLine;
  onPress?: (reward: RewardsActivityLine) => void;
}

export function RewardsActivityListItem({ reward, onPress }: RewardsActivityListItemProps) {
  const { transactionDate, description, orderTypeLabel, creditActivity, rewardActivity = 0 } = reward;
  const isGain = rewardActivity > 0;
  return (
    <Pressable role="button" onPress={() => onPress?.(reward)} style={styles.row}>
      <View style={styles.purchase}>
        <Caption>{formatTransactionDate(DATE_PATTERN, transactionDate)}</Caption>
        <Body bold>{description === 'Return' ? 'In-Store Return' : orderTypeLabel}</Body>
      </View>
      <View style={styles.effect}>
        {!!creditActivity && <Caption bold>{formatCredits(creditActivity)}</Caption>}
        {rewardActivity !== 0 && (
          <View style={styles.pill}>
            <Caption bold color={isGain ? colors.stateGreen : colors.red2}>
              {isGain ? '+ ' : '- '}
              {formatPrice(Math.abs(rewardActivity))}
            </Caption>
          </View>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 72,
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.gray2,
  },
  purchase: { flexShrink: 1, gap: 4 },
  effect: { alignItems: 'flex-end', gap: 4 },
  pill: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: colors.gray1 },
});
