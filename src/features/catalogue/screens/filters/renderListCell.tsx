import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { Checkbox } from '@/design-system/checkbox/Checkbox';
import { Rating } from '@/features/reviews/components/Rating';
import type { Refinement } from '../../state/productRecords';

const MAX_STARS = 5;

const getStars = (name: string) => Number(/^\d/.exec(name)?.[0] ?? NaN);
const getMeaning = (stars: number) => {
  if (stars === MAX_STARS) return '';
  return stars === 0 ? 'No Rating' : '& Up';
};

/** Shows "4 Stars" as four stars with the text "& Up". */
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

/** Renders one value of a group. The state of the checkbox comes from the list. */
export const renderListCell = (
  filter: Refinement,
  onPress: (filter: Refinement, group: string) => void,
  group: string,
) => (
  <Checkbox
    // The URL isn't used as the key, because it changes with each choice: the checkbox would lose the keyboard focus.
    key={filter.filterId}
    checked={filter.selected}
    onToggle={() => onPress(filter, group)}
    ariaLabel={toLabel(group === 'Rating' ? { ...filter, name: toSpokenRating(filter.name) } : filter)}
    label={group === 'Rating' ? customRatingLabel(filter) : <Subtitle size={2}>{toLabel(filter)}</Subtitle>}
    // The rows touch each other. With a hit slop, a press at the edge could toggle the next row.
    attributes={{ testID: `filter-${filter.filterId}`, hitSlop: 0 }}
    style={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', minHeight: 44, marginVertical: 0 },
  rating: { flexDirection: 'row', alignItems: 'center' },
});
