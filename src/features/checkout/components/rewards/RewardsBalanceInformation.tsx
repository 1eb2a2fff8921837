/*
 * Shows a rewards balance in one of two states: available, or applied to the order in part or in
 * full. The amounts come from the parent, and so does the button, which is placed at the end of
 * the row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { Icon } from '@/design-system/icon/Icon';
import { CheckmarkCircle } from '@/design-system/icons/icons';
import { formatPrice, roundToCents } from '@/core/formatters';

interface RewardsBalanceInformationProps {
  rewardBalance?: number;
  appliedAmount?: number;
  /** The button that applies or removes the balance. */
  children: ReactNode;
}

/** The rewards balance, and how much of it pays for the order. */
export function RewardsBalanceInformation({
  rewardBalance = 0,
  appliedAmount = 0,
  children,
}: RewardsBalanceInformationProps) {
  // A missing amount counts as 0, so the full balance is shown as available.
  const isApplied = appliedAmount > 0;
  // With a balance of 20 and 15 applied, the text reads 15 of 20. Rounding comes before the
  // comparison because subtraction can leave a tiny remainder: 3.3000000000000003 - 3.3 is above
  // 0, though nothing is left.
  const hasRest = isApplied && roundToCents(rewardBalance - appliedAmount) > 0;
  return (
    <View style={styles.row}>
      {isApplied && (
        <View testID="rewards-balance-information-icon">
          <Icon svg={CheckmarkCircle} color="success" size={6} />
        </View>
      )}
      <View style={styles.texts}>
        <Body size={1} style={styles.amount} testID="rewards-balance-information-balance">
          <Body size={1} bold>
            {formatPrice(isApplied ? appliedAmount : rewardBalance)}
          </Body>
          {hasRest && ` of ${formatPrice(rewardBalance)}`}
        </Body>
        <Body color={colors.gray5} testID="rewards-balance-information">
          {isApplied ? 'Applied Balance' : 'Available Balance'}
        </Body>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
  amount: { lineHeight: 20 },
});
