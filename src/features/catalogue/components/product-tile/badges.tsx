/*
 * Draws two product labels, each a coloured text box with a drawn, slanted end beside it. Both
 * badges go through one ribbon component and differ only in text, colour and test ID. The box and
 * the end share one height and one colour, so they read as a single shape.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { Path, Svg } from '@/platform/svg';

/**
 * The end is a triangle: the path M0 0H12L0 20Z runs along the top to x = 12, then diagonally down
 * to the bottom left corner.
 */
const WIDTH = 12;
/**
 * Sets the height of the text box as well, so the two edges line up.
 */
const HEIGHT = 20;

interface RibbonProps {
  text: string;
  color: string;
  testID: string;
}

/** A ribbon with a notched end, in the style of the bonus rewards ribbon. */
const Ribbon = ({ text, color, testID }: RibbonProps) => (
  <View testID={testID} style={styles.row}>
    <View style={[styles.ribbon, { backgroundColor: color }]}>
      <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.text}>
        {text}
      </Text>
    </View>
    <Svg aria-hidden width={WIDTH} height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
      <Path d={`M0 0H${WIDTH}L0 ${HEIGHT}Z`} fill={color} />
    </Svg>
  </View>
);

export const BestSellerBadge = () => (
  <Ribbon text="BEST SELLER" color={colors.black} testID="best-seller-badge" />
);
export const RecommendedBadge = () => (
  <Ribbon text="RECOMMENDED" color={colors.stateBlue} testID="recommended-badge" />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  ribbon: { justifyContent: 'center', height: HEIGHT, paddingLeft: 8 },
  text: {
    color: colors.white,
    fontFamily: 'KestrovaCondensedHeavy',
    fontSize: 13,
    lineHeight: 16,
    letterSpacing: 0.4,
  },
});
