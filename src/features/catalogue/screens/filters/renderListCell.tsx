import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { Checkbox } from '@/design-system/checkbox/Checkbox';
import { Rating } from '@/features/reviews/components/Rating';
import type { Refinement } from '../../state/productRecords';

const MOST_STARS = 5;

const getStars = (name: string) => Number(/^\d/.exec(name)?.[0] ?? NaN);
const getMeaning = (stars: number) => {
  if (stars === MOST_STARS) return '';
  return stars === 0 ? 'No Rating' : '& Up';
};

/** "4 Stars" with its number as four stars and what they mean. */
export function customRatingLabel({ name, count = 0 }: Pick<Refinement, 'name' | 'count'>) {
  const stars = getStars(name);
  return (
    <View style={styles.rating}>
      {stars > 0 && <Rating rated={stars} ratingBackgroundColor={colors.gray2} />}
      <Subtitle size={2}>{` ${getMeaning(stars)} (${count})`}</Subtitle>
    </View>
  );
}

const toLabel = ({ name, count }: Refinement) => (count ? `${name} (${count})` : name);

const toSpokenRating = (name: string) => `${name} ${getMeaning(getStars(name))}`.trim();

/** One value of a group. It is ticked when the list says so. */
export const renderListCell = (
  filter: Refinement,
  onPress: (filter: Refinement, group: string) => void,
  group: string,
) => (
  <Checkbox
    // Not its address, which changes with each choice: the box would lose the keyboard's focus.
    key={filter.filterId}
    checked={filter.selected}
    onToggle={() => onPress(filter, group)}
    ariaLabel={toLabel(group === 'Rating' ? { ...filter, name: toSpokenRating(filter.name) } : filter)}
    label={group === 'Rating' ? customRatingLabel(filter) : <Subtitle size={2}>{toLabel(filter)}</Subtitle>}
    // The rows touch each other: with more, a press at the end of one would tick the next.
    attributes={{ testID: `filter-${filter.filterId}`, hitSlop: 0 }}
    style={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', minHeight: 44, marginVertical: 0 },
  rating: { flexDirection: 'row', alignItems: 'center' },
});
