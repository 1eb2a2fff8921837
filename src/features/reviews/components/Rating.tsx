import type { ComponentProps } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { ICON_FONT } from '@/components/kv-mobile-components/icons/iconFont';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import { createVariants } from '@/design-system/theme/variants';
import { IconBar } from './IconBar';

type StarProps = Pick<
  ComponentProps<typeof IconBar>,
  'type' | 'selectedIconImage' | 'emptyIconImage' | 'onIconTap' | 'isAccessible' | 'iconWrapperStyle'
>;

interface RatingProps extends StarProps {
  /** Of `totalCount`; parts of a star show. */
  rated?: number;
  totalCount?: number;
  ratingColor?: string;
  ratingBackgroundColor?: string;
  size?: number;
  icon?: KVIconList;
  marginBetweenRatingIcon?: number;
  direction?: 'row' | 'row-reverse' | 'column' | 'column-reverse';
  /** Only to look at, as without `onIconTap`. Silent then: a text beside the stars tells the number. */
  readonly?: boolean;
  testID?: string;
}

interface GlyphLook {
  color: string;
  size: number;
  letterSpacing: number;
  width?: number;
}

const getGlyphLook = createVariants<TextStyle, GlyphLook>(({ size, ...look }) => ({
  ...look,
  fontFamily: ICON_FONT,
  fontSize: size,
  lineHeight: size,
}));

const getFilled = createVariants<ViewStyle, { width: number }>((look) => look);

/** Each row is one text, since a shelf has many of them. */
function ShownStars({
  rated = 0,
  totalCount = 5,
  ratingColor = colors.orange2,
  ratingBackgroundColor = colors.gray3,
  size = 16,
  icon = KVIconList.starFilled,
  marginBetweenRatingIcon = 0,
  testID,
}: RatingProps) {
  const stars = String.fromCharCode(icon).repeat(totalCount);
  const shape = { size, letterSpacing: marginBetweenRatingIcon };
  // Wide enough for all, else the stars that are cut off would go to the next line.
  const width = (size + marginBetweenRatingIcon) * (totalCount + 1);
  return (
    <View aria-hidden testID={testID}>
      <Text allowFontScaling={false} style={getGlyphLook({ color: ratingBackgroundColor, ...shape })}>
        {stars}
      </Text>
      <View
        style={[styles.filled, getFilled({ width: Math.round(rated * (size + marginBetweenRatingIcon)) })]}
      >
        <Text allowFontScaling={false} style={getGlyphLook({ color: ratingColor, ...shape, width })}>
          {stars}
        </Text>
      </View>
    </View>
  );
}

/** Each star can be pressed. Those of the upper layer are cut off where the rating ends. */
function StarButtons({
  rated = 0,
  totalCount = 5,
  ratingColor = colors.orange2,
  ratingBackgroundColor = colors.gray3,
  icon,
  marginBetweenRatingIcon = 0,
  direction = 'row',
  readonly,
  isAccessible = true,
  testID,
  ...star
}: RatingProps) {
  const isReversed = direction.endsWith('reverse') && star.type !== 'custom';
  const share: ViewStyle['width'] = `${((isReversed ? totalCount - rated : rated) / totalCount) * 100}%`;
  const layout: ViewStyle = {
    flexDirection: direction.startsWith('row') ? 'row' : 'column',
    gap: marginBetweenRatingIcon,
  };
  const drawStars = (isUpper: boolean) =>
    Array.from({ length: totalCount }, (_, index) => (
      <IconBar
        {...star}
        key={`${isUpper ? 'c' : 'bg'}star_${index}`}
        name={icon}
        position={isReversed ? totalCount - index - 1 : index}
        totalCount={totalCount}
        filled={isUpper}
        color={isUpper === isReversed ? ratingBackgroundColor : ratingColor}
        readonly={readonly}
        isAccessible={isAccessible && !isUpper}
        isChosen={index + 1 === rated}
      />
    ));
  return (
    <View testID={testID} style={styles.stars}>
      <View>
        <View style={layout}>{drawStars(false)}</View>
        <View
          aria-hidden
          style={[styles.filled, layout, direction.startsWith('row') ? { width: share } : { height: share }]}
        >
          {drawStars(true)}
        </View>
      </View>
    </View>
  );
}

/** A row of stars that shows a rating, or takes one. */
export function Rating(props: RatingProps) {
  const { onIconTap, readonly = !onIconTap, type = 'icon', direction = 'row' } = props;
  if (readonly && type === 'icon' && direction === 'row') return <ShownStars {...props} />;
  return <StarButtons {...props} readonly={readonly} />;
}

const styles = StyleSheet.create({
  // Only in a row does a phone take the share of the stars' width, and not of all that they could have.
  stars: { flexDirection: 'row' },
  // Presses reach the stars beneath: these have no name, and would keep a browser's focus.
  filled: { position: 'absolute', top: 0, left: 0, overflow: 'hidden', pointerEvents: 'none' },
});
