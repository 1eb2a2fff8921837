/*
 * Draws a red ribbon with a dollar amount and an info icon, closed by a slanted end. The ribbon is
 * made of native views and the slant is an SVG triangle of the same colour and height, so the two
 * read as one shape. Pressing the icon hands the title and text to a bottom sheet as navigation
 * parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { Credit, Icon, Info } from '@/design-system';
import { Path, Svg } from '@/platform/svg';

/**
 * The amount is printed as it comes, without rounding or formatting: 5 gives "$5 Bonus Reward".
 */
interface BonusRewardsBannerProps {
  /** In dollars. */
  bonusRewards?: number | string;
  /** Title and text of the sheet that the info icon opens. */
  bonusRewardsTitle?: string;
  bonusRewardsContent?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Used by the ribbon and by the triangle next to it. The view box and the path below repeat the
 * 24, so they have to change along with it, or the triangle no longer fills its box.
 */
const HEIGHT = 24;

/** Shows how many extra dollars in rewards a product earns. */
export function BonusRewardsBanner({
  bonusRewards,
  bonusRewardsTitle = '',
  bonusRewardsContent = '',
  style,
}: BonusRewardsBannerProps) {
  const navigation = useNavigation();
  // The path goes from the top left to the top right and down to the bottom left: 14 wide at the
  // top, 0 at the bottom.
  return (
    <View testID="bonus-rewards-banner" style={[styles.row, style]}>
      <View style={styles.ribbon}>
        <Icon svg={Credit} size={5} color="on-primary" />
        <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.text}>
          ${bonusRewards} Bonus Reward
        </Text>
        <NativeTouchable
          attributes={{
            accessibilityLabel: 'About this bonus reward',
            testID: 'bonus-rewards-info-icon',
            hitSlop: 12,
          }}
          onPress={() =>
            navigation.navigate('BonusRewardsBottomSheet', {
              title: bonusRewardsTitle,
              content: bonusRewardsContent,
            })
          }
        >
          <Icon svg={Info} size={5} color="secondary" />
        </NativeTouchable>
      </View>
      <Svg aria-hidden width={14} height={HEIGHT} viewBox="0 0 14 24">
        <Path d="M0 0H14L0 24Z" fill={colors.red2} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start' },
  ribbon: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: HEIGHT,
    paddingTop: 2,
    paddingHorizontal: 5,
    backgroundColor: colors.red2,
  },
  text: { color: colors.white, fontFamily: 'KestrovaCondensedHeavy', fontSize: 12 },
});
