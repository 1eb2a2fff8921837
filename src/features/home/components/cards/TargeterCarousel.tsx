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

interface TargeterCarouselProps {
  targeters?: readonly Targeter[];
  loading?: boolean;
  /** Turns the pages by itself. */
  autoScroll?: boolean;
  testID?: string;
}

const HEIGHT = 260;
/** What the editors write on a picture is in its middle, so wide. A narrower window shows the picture smaller. */
const MIDDLE = 328;
/** A page has come to rest when it is nearer to its place than this. */
const NEAR = 0.01;

function Page({
  targeter,
  place,
  size,
  pressIn,
  pressOut,
}: {
  targeter: Targeter;
  /** Names a picture that has no text. */
  place: string;
  size: { width: number; height: number };
  pressIn: () => void;
  pressOut: () => void;
}) {
  const navigation = useNavigation<TargeterNavigation>();
  const { imagePath, imageLink, altText } = targeter;
  const open = () => {
    trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Targeter Carousel' });
    if (imageLink) void handleTargeterPress(imageLink, navigation);
  };
  return (
    <Pressable
      role="button"
      aria-label={altText || place}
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

/** Advertising pictures side by side, one at a time. */
export function TargeterCarousel({
  targeters = [],
  loading = false,
  autoScroll = false,
  testID,
}: TargeterCarouselProps) {
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width - 32);
  const height = HEIGHT * Math.min(1, width / MIDDLE);
  const scroller = useRef<Animated.ScrollView>(null);
  const pager = useRef<{ setPage: (index: number) => void }>(null);
  const selected = useRef(0);
  const offset = useSharedValue(0);
  const count = targeters.length;

  useImperativeHandle(pager, () => ({
    setPage: (index) => scroller.current?.scrollTo({ x: index * width, animated: true }),
  }));
  // Whom a reader or a keyboard has brought to a page would open it, and see another.
  const isReaderOn = useScreenReaderEnabled();
  const [isReached, setIsReached] = useState(false);
  const turning = useAutoScrollCarousel({
    carouselItemCount: count,
    carouselRef: pager,
    shouldAutoScroll: autoScroll && !isMotionReduced() && !isReaderOn && !isReached,
  });

  const follow = (place: number) => {
    const position = Math.round(place);
    const isAtRest = Math.abs(place - position) < NEAR;
    turning.onPageScrollListener({ offset: isAtRest ? 0 : place - Math.floor(place) });
    if (!isAtRest || position === selected.current) return;
    selected.current = position;
    turning.onCarouselPageSelected({ position });
  };
  const handleScroll = useAnimatedScrollHandler(({ contentOffset: { x } }) => {
    offset.value = x;
    scheduleOnRN(follow, x / width);
  });

  if (loading) return <SkeletonBar style={[styles.frame, { height }]} />;
  if (count === 0) return null;
  return (
    <View>
      <View
        testID={testID}
        aria-label="Deals Carousel"
        role="group"
        onFocus={(event) => setIsReached(isKeyboardFocus(event))}
        onBlur={() => setIsReached(false)}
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
              place={`Deal ${index + 1} of ${count}`}
              size={{ width, height }}
              pressIn={turning.onCarouselItemOnPressIn}
              pressOut={turning.onCarouselItemOnPressOut}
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
