/*
 * Draws how far the qualifying amount has come towards the minimum for a credit, with that minimum
 * in whole dollars beside it.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Caption } from '@/components/kv-mobile-components/typography';
import type { RewardsEligibility } from '../../state/cartRecords';

/** A progress bar: how much of the amount for a credit is in the cart. */
export function GapToEarnBar({ eligibilityInfo }: { eligibilityInfo: RewardsEligibility }) {
  const { qualifyingAmount, minSpendAmountToEarnCredit: minimum } = eligibilityInfo;
  // Kept between 0 and 1, so that the fill never leaves the track: 30 of 40 gives 0.75, a width of
  // 75%. A minimum of 0 counts as reached, which also avoids dividing by zero.
  const share = minimum > 0 ? Math.min(Math.max(qualifyingAmount / minimum, 0), 1) : 1;
  return (
    <View style={styles.row} aria-hidden>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${share * 100}%` }]} />
      </View>
      <Caption bold>{`$${minimum.toFixed(0)}`}</Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  track: { flex: 1, height: 14, borderRadius: 7, overflow: 'hidden', backgroundColor: colors.white },
  fill: { height: 14, borderRadius: 7, backgroundColor: colors.orange2 },
});
