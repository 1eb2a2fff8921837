import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import type { RatingDistributionEntry } from '../state/reviewRecords';
import { isFilterSelected, reviewsFilterOptions, type StarFilterOption } from './reviewsFilterOptions';

interface RatingSnapshotProps {
  /** Hides the hint and the selection. The rows can still be pressed. */
  disabled?: boolean;
  onSnapshotPress: (option: StarFilterOption) => void;
  selectedReviewFilters?: readonly StarFilterOption[];
  totalReviewCount?: number;
  ratingDistribution?: readonly RatingDistributionEntry[];
}

export const getProgressPercentage = (count: number, total: number): number =>
  total > 0 ? Math.round((count / total) * 100) : 0;

export const getRatingCount = (value: string, distribution: readonly RatingDistributionEntry[]): number =>
  distribution.find(({ ratingValue }) => ratingValue === parseInt(value, 10))?.count ?? 0;

interface RowProps {
  option: StarFilterOption;
  count: number;
  total: number;
  /** Undefined when the rows select nothing. */
  isSelected?: boolean;
  onPress: () => void;
}

function Row({ option: { name, value }, count, total, isSelected, onPress }: RowProps) {
  const choice = isSelected === undefined ? {} : { 'aria-checked': isSelected };
  return (
    <Pressable
      testID={`rating-option-${value}`}
      role={isSelected === undefined ? 'button' : 'checkbox'}
      aria-label={`${name}, ${count} ${count === 1 ? 'review' : 'reviews'}`}
      {...choice}
      disabled={count === 0}
      onPress={ignoreDoubleTap(onPress)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.dot, isSelected && styles.selectedDot]} />
      <Body bold={isSelected} color={isSelected ? colors.darkBlack : colors.gray6} style={styles.value}>
        {value}
      </Body>
      <SharedIcon
        icon={KVIconList.starFilled}
        size={14}
        color={isSelected ? colors.darkBlack : colors.gray6}
      />
      <View style={styles.bar}>
        <LinearGradient
          colors={[colors.orange1, colors.orange3]}
          start={start}
          end={end}
          style={[styles.share, { width: `${getProgressPercentage(count, total)}%` }]}
        />
      </View>
      <Caption color={colors.gray6} style={styles.count}>
        {count}
      </Caption>
    </Pressable>
  );
}

const start = { x: 0, y: 0 };
const end = { x: 1, y: 0 };

/** The number of reviews for each number of stars. A press on a row filters the reviews. */
export const RatingSnapshot = ({
  disabled = false,
  onSnapshotPress,
  selectedReviewFilters = [],
  totalReviewCount = 0,
  ratingDistribution = [],
}: RatingSnapshotProps) => (
  <View style={styles.snapshot}>
    <Title role="heading">Rating Snapshot</Title>
    {!disabled && <Caption>Select a row below to filter reviews.</Caption>}
    <View style={styles.rows}>
      {reviewsFilterOptions.map((option) => (
        <Row
          key={option.value}
          option={option}
          count={getRatingCount(option.value, ratingDistribution)}
          total={totalReviewCount}
          isSelected={disabled ? undefined : isFilterSelected(selectedReviewFilters, option)}
          onPress={() => onSnapshotPress(option)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  snapshot: { paddingVertical: 16 },
  rows: { marginTop: 4 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  pressed: { opacity: 0.6 },
  dot: { width: 6, height: 6, marginLeft: -10, marginRight: 4, borderRadius: 3 },
  selectedDot: { backgroundColor: colors.darkBlack },
  value: { width: 14 },
  bar: {
    flex: 1,
    height: 8,
    marginHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colors.gray2,
    overflow: 'hidden',
  },
  share: { height: '100%' },
  count: { minWidth: 28, textAlign: 'right' },
});
