/*
 * Shows pictures as pages that the customer swipes or a timer hook turns. Each scroll event goes
 * two ways: the raw offset moves the dots, and the page number goes to the JS thread, where it
 * tells the hook whether the pages move and which one was reached. The hook turns pages through a
 * small handle with `setPage`. Presses on a page are passed to the hook as well. Page positions
 * are multiples of the measured width, so scrolling, dots and pictures must all use the same
 * value.
 */
import { useNavigation } from '@react-navigation/native';
import { useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { SlidingDots } from '@/components/kv-mobile-components/elements/SlidingDots';
import { useScreenReaderEnabled } from '@/components/kv-mobile-components/hooks/useScreenReaderEnabled';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { isKeyboardFocus } from '@/platform/keyboard';
import { isMotionReduced } from '@/platform/motion';
import { handleTargeterPress, type Targeter, type TargeterNavigation } from './targeters';
import { useAutoScrollCarousel } from './useAutoScrollCarousel';

/**
 * Without `autoScroll`, the pages move only by hand.
 */
interface TargeterCarouselProps {
  targeters?: readonly Targeter[];
  loading?: boolean;
  /** Changes the page automatically. */
  autoScroll?: boolean;
  testID?: string;
}

const HEIGHT = 260;
/**
 * The middle part of a picture has this width and contains its text. In a narrower window, the picture is scaled down.
 */
const SAFE_WIDTH = 328;
/** A page counts as resting when its distance from its final position is below this share of the width. */
const REST_TOLERANCE = 0.01;

function Page({
  targeter,
  fallbackLabel,
  size,
  pressIn,
  pressOut,
}: {
  targeter: Targeter;
  /** The label for a picture without a text. */
  fallbackLabel: string;
  size: { width: number; height: number };
  pressIn: () => void;
  pressOut: () => void;
}) {
  const navigation = useNavigation<TargeterNavigation>();
  const { imagePath, imageLink, altText } = targeter;
  const open = () => {
    trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Targeter Carousel' });
    // A picture without a link still reports the press, but opens nothing.
    if (imageLink) void handleTargeterPress(imageLink, navigation);
  };
  // A page without a picture can't be pressed. The large retention offset keeps a press active
  // while the finger moves up to a page's width beyond the picture.
  return (
    <Pressable
      role="button"
      aria-label={altText || fallbackLabel}
      disabled={!imagePath}
      pressRetentionOffset={size.width}
      onPressIn={pressIn}
      onPressOut={pressOut}
      onPress={open}
    >
      <KVImage source={{ uri: imagePath }} resizeMode="cover" style={size} />
    </Pressable>
  );
}

/** A carousel of advertising pictures. */
export function TargeterCarousel({
  targeters = [],
  loading = false,
  autoScroll = false,
  testID,
}: TargeterCarouselProps) {
  const window = useWindowDimensions();
  // A first guess until `onLayout` reports the real width: the window without 16 points on each
  // side.
  const [width, setWidth] = useState(window.width - 32);
  // The height is 260 from a width of 328 upwards and shrinks in proportion below it: a width of
  // 288 gives about 228. It never grows beyond 260.
  const height = HEIGHT * Math.min(1, width / SAFE_WIDTH);
  const scroller = useRef<Animated.ScrollView>(null);
  const pager = useRef<{ setPage: (index: number) => void }>(null);
  // A ref, because a new page needs no render; the dots follow `offset` instead.
  const selected = useRef(0);
  const offset = useSharedValue(0);
  const count = targeters.length;

  // Has no dependency list, so the handle is renewed after each render and `setPage` uses the
  // current width. With an old width, it would stop between two pages.
  useImperativeHandle(pager, () => ({
    setPage: (index) => scroller.current?.scrollTo({ x: index * width, animated: true }),
  }));
  // Customers with a screen reader or a keyboard would open another page than the one they have reached.
  const isScreenReaderOn = useScreenReaderEnabled();
  // Set only when the focus comes from the keyboard, so a focus caused by touch doesn't stop the
  // automatic change.
  const [hasKeyboardFocus, setHasKeyboardFocus] = useState(false);
  const autoScrolling = useAutoScrollCarousel({
    carouselItemCount: count,
    carouselRef: pager,
    shouldAutoScroll: autoScroll && !isMotionReduced() && !isScreenReaderOn && !hasKeyboardFocus,
  });

  // Takes the position in pages, as a fraction while moving. 1.4 is reported as an offset of 0.4.
  // 1.995 is within the tolerance of page 2, so it counts as resting with offset 0; otherwise
  // rounding errors could make a resting page look as if it still moved.
  const handlePosition = (page: number) => {
    const position = Math.round(page);
    const isAtRest = Math.abs(page - position) < REST_TOLERANCE;
    autoScrolling.onPageScrollListener({ offset: isAtRest ? 0 : page - Math.floor(page) });
    // Several events can arrive at the same resting place, but the hook should hear of a page
    // once, so a page already selected is skipped.
    if (!isAtRest || position === selected.current) return;
    selected.current = position;
    autoScrolling.onCarouselPageSelected({ position });
  };
  // Runs on the UI thread, so the dots keep up even when the JS thread is busy. `handlePosition`
  // uses a ref and ordinary callbacks, so it must be scheduled on the JS thread.
  const handleScroll = useAnimatedScrollHandler(({ contentOffset: { x } }) => {
    offset.value = x;
    scheduleOnRN(handlePosition, x / width);
  });

  if (loading) return <SkeletonBar style={[styles.frame, { height }]} />;
  // Comes after loading, so an empty list still shows the skeleton until loading ends.
  if (count === 0) return null;
  // A single picture can't be scrolled and has no dots. The outer view keeps the dots outside the
  // frame, which clips its content to the round corners.
  return (
    <View>
      <View
        testID={testID}
        aria-label="Deals Carousel"
        role="group"
        onFocus={(event) => setHasKeyboardFocus(isKeyboardFocus(event))}
        onBlur={() => setHasKeyboardFocus(false)}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.frame, { height }]}
      >
        <Animated.ScrollView
          ref={scroller}
          horizontal
          pagingEnabled
          scrollEnabled={count > 1}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={handleScroll}
        >
          {targeters.map((targeter, index) => (
            <Page
              key={`${targeter.imagePath} ${index}`}
              targeter={targeter}
              fallbackLabel={`Deal ${index + 1} of ${count}`}
              size={{ width, height }}
              pressIn={autoScrolling.onCarouselItemOnPressIn}
              pressOut={autoScrolling.onCarouselItemOnPressOut}
            />
          ))}
        </Animated.ScrollView>
      </View>
      {count > 1 && (
        <View style={styles.dots}>
          <SlidingDots
            count={count}
            offset={offset}
            pageWidth={width}
            color={colors.gray6}
            restColor={colors.gray2}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 8, overflow: 'hidden' },
  dots: { marginTop: 8 },
});
