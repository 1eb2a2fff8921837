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
  /** A number up to `totalCount`. Fractions show as a part of a star. */
  rated?: number;
  totalCount?: number;
  ratingColor?: string;
  ratingBackgroundColor?: string;
  size?: number;
  icon?: KVIconList;
  marginBetweenRatingIcon?: number;
  direction?: 'row' | 'row-reverse' | 'column' | 'column-reverse';
  /** The default without `onIconTap`. Screen readers then skip the stars, because a text beside them has the number. */
  readonly?: boolean;
  testID?: string;
}

interface GlyphStyle {
  color: string;
  size: number;
  letterSpacing: number;
  width?: number;
}

const getGlyphStyle = createVariants<TextStyle, GlyphStyle>(({ size, ...variant }) => ({
  ...variant,
  fontFamily: ICON_FONT,
  fontSize: size,
  lineHeight: size,
}));

const getFilled = createVariants<ViewStyle, { width: number }>((variant) => variant);

/** Each layer is one text, because a shelf has many ratings. */
function ReadonlyStars({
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
  // Wider than all stars. In a narrower text, the stars that are cut off would move to the next line.
  const width = (size + marginBetweenRatingIcon) * (totalCount + 1);
  return (
    <View aria-hidden testID={testID}>
      <Text allowFontScaling={false} style={getGlyphStyle({ color: ratingBackgroundColor, ...shape })}>
        {stars}
      </Text>
      <View
        style={[styles.filled, getFilled({ width: Math.round(rated * (size + marginBetweenRatingIcon)) })]}
      >
        <Text allowFontScaling={false} style={getGlyphStyle({ color: ratingColor, ...shape, width })}>
          {stars}
        </Text>
      </View>
    </View>
  );
}

/** Stars that can be pressed. The upper layer is cut off where the rating ends. */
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
  const renderStars = (isUpper: boolean) =>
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
        <View style={layout}>{renderStars(false)}</View>
        <View
          aria-hidden
          style={[styles.filled, layout, direction.startsWith('row') ? { width: share } : { height: share }]}
        >
          {renderStars(true)}
        </View>
      </View>
    </View>
  );
}

/** Shows a rating as stars, or takes one from the customer. */
export function Rating(props: RatingProps) {
  const { onIconTap, readonly = !onIconTap, type = 'icon', direction = 'row' } = props;
  if (readonly && type === 'icon' && direction === 'row') return <ReadonlyStars {...props} />;
  return <StarButtons {...props} readonly={readonly} />;
}

const styles = StyleSheet.create({
  // Phones take the percentage of the width of the stars only if the parent is a row.
  stars: { flexDirection: 'row' },
  // Presses go through to the lower layer. The stars of the upper one have no label, and would take the focus of a
  // browser.
  filled: { position: 'absolute', top: 0, left: 0, overflow: 'hidden', pointerEvents: 'none' },
});
