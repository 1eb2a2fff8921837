import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  type TextProps,
  View,
} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../colors/colors';
import { CartButton } from '../header/CartButton';
import { HeaderIcon } from '../header/HeaderIcon';
import { getSystemBarHeight } from '../header/headerHeights';
import { KVIconList } from '../icons/KVIconList';
import { MAX_FONT_SCALE, tailRoom } from '../typography';

const HEIGHT = getSystemBarHeight();
/** The vertical offset of the title in a header with two lines, before and after scrolling. */
const TITLE_SHIFTS = [HEIGHT / 2 - 10, HEIGHT / 2 - 18];

/** Maps the scroll offset to the header's progress: 0 at the top, 1 after scrolling by the header's height. */
export const interpolatedAnimationHandler =
  (animationValue: SharedValue<number>) =>
  ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    animationValue.set(Math.min(nativeEvent.contentOffset.y, HEIGHT) / HEIGHT);

interface StickyHeaderProps {
  headerTitle?: string;
  headerSubtitle?: string;
  /** Required on all screens but the first one of a tab, because the screen has no other way back. */
  onBackPress?: () => void;
  /** Shows a close button instead of the back arrow, unless `showBackButton` is set. */
  isModal?: boolean;
  showBackButton?: boolean;
  /** Default: the cart button. */
  rightButton?: ReactNode;
  /** The title is visible from the start. */
  staticTitle?: boolean;
  /** Set by `interpolatedAnimationHandler`. Without it, the header isn't animated. */
  animationValue?: SharedValue<number>;
  accessibilityRole?: TextProps['accessibilityRole'];
  testID?: string;
}

function CartLink() {
  const navigation = useNavigation();
  return <CartButton onPress={() => navigation.navigate('PurchaseModal')} />;
}

/** The header of a screen in a tab. Its title and bottom line fade in while the screen scrolls. */
export function StickyHeader({
  headerTitle,
  headerSubtitle,
  onBackPress,
  isModal = false,
  showBackButton = false,
  rightButton = <CartLink />,
  staticTitle = false,
  animationValue,
  accessibilityRole,
  testID,
}: StickyHeaderProps) {
  const { top } = useSafeAreaInsets();
  const hasSubtitle = !!headerSubtitle;
  const doesTitleFade = !hasSubtitle && !staticTitle;

  // The title repeats the heading of the page, and screen readers in a browser would read it even while it is
  // invisible.
  const hiddenFromReaders = { 'aria-hidden': !!animationValue };

  const fade = useAnimatedStyle(() => ({ opacity: animationValue ? animationValue.get() : 1 }));
  const titleMove = useAnimatedStyle(() => {
    if (!animationValue || !hasSubtitle) return { transform: [{ translateY: 0 }] };
    const translateY = interpolate(animationValue.get(), [0, 1], TITLE_SHIFTS, Extrapolation.CLAMP);
    return { transform: [{ translateY }] };
  });

  return (
    <View style={{ paddingTop: top }}>
      <View style={styles.row}>
        <View testID={testID} style={styles.titleBlock}>
          <Animated.Text
            testID="header-text"
            accessibilityRole={accessibilityRole}
            aria-label={headerTitle}
            numberOfLines={1}
            maxFontSizeMultiplier={MAX_FONT_SCALE}
            {...(doesTitleFade && hiddenFromReaders)}
            style={[styles.title, titleMove, doesTitleFade && fade]}
          >
            {headerTitle}
          </Animated.Text>
          {hasSubtitle && (
            <Animated.Text
              testID="subtitle-text"
              aria-label={headerSubtitle}
              {...hiddenFromReaders}
              numberOfLines={1}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              style={[styles.subtitle, fade]}
            >
              {headerSubtitle}
            </Animated.Text>
          )}
        </View>
        <View style={[styles.slot, styles.left]}>
          {onBackPress && (
            <HeaderIcon
              icon={isModal && !showBackButton ? KVIconList.closeAndroid : KVIconList.arrowBackAndroid}
              size={24}
              testID="back-button"
              aria-label="back-button"
              onPress={onBackPress}
            />
          )}
        </View>
        <View style={[styles.slot, styles.right]}>{rightButton}</View>
      </View>
      <Animated.View style={[styles.separator, fade]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: HEIGHT },
  // Leaves space for the buttons on both sides. A margin of the title would make it wider than the screen in a browser.
  titleBlock: { flex: 1, alignItems: 'center', paddingHorizontal: 56 },
  // With large text, both lines may overflow. Otherwise Android would cut them off.
  title: {
    ...tailRoom,
    flexShrink: 0,
    fontSize: 20,
    fontWeight: '500',
    lineHeight: 21,
    letterSpacing: -0.4,
    textAlign: 'center',
    color: colors.black,
  },
  // The same space above and below, so that the title is centered before scrolling, and both lines after it.
  subtitle: {
    flexShrink: 0,
    paddingVertical: 10,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.black,
  },
  slot: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 0 },
  right: { right: 16 },
  separator: { height: 1, backgroundColor: colors.gray1 },
});
