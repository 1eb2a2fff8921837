/*
 * Lays out pages of equal width in a horizontal scroller and shows sliding dots below them. The
 * scroll position lives in one shared value: the scroll handler writes it, the dots read it to
 * move, and a reaction turns it into a page index for the caller. The contents of the pages come
 * from the render functions that the caller passes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { SlidingDots } from '@/components/kv-mobile-components/elements/SlidingDots';

/** The height of the row of dots below the pages. */
export const PAGINATION_HEIGHT = 70;
export const CAROUSEL_PHOTO_PREVIEW_TEST_ID_PREFIX = 'carousel-view-photo-item-preview-';
export const CAROUSEL_VIDEO_PREVIEW_TEST_ID = 'carousel-view-video-item-preview';
export const CAROUSEL_360_IMAGE_TEST_ID = 'carousel-view-360-image';

interface Photo {
  /**
   * Serves as the React key of the page, so it has to be unique within the data.
   */
  uri: string;
}

interface CarouselViewProps {
  data: readonly Photo[];
  /**
   * The width passed on is that of a page, so that the content can size itself to it.
   */
  renderItem: (item: Photo, index: number, width: number) => ReactNode;
  renderVideoItem?: (width: number) => ReactNode;
  renderThreeSixtyImageItem?: (width: number) => ReactNode;
  /**
   * The flag alone adds the page and its dot. Without the matching render function the page stays
   * empty.
   */
  hasVideo?: boolean;
  hasThreeSixtyImage?: boolean;
  /** Called with the index of each new page. */
  onScroll?: (index: number) => void;
  /**
   * Falls back to the width of the window, and follows it when the device is rotated.
   */
  width?: number;
  dotColor?: string;
}

/** A carousel: the photos, then one page for the videos and one for the 360° view. */
export function CarouselView({
  data,
  renderItem,
  renderVideoItem,
  renderThreeSixtyImageItem,
  hasVideo = false,
  hasThreeSixtyImage = false,
  onScroll,
  width: givenWidth,
  dotColor = colors.orange1,
}: CarouselViewProps) {
  const window = useWindowDimensions();
  const width = givenWidth ?? window.width;
  // With a single photo, buttons lead to the other pages.
  const canSwipe = data.length > 1;
  // A shared value lets the dots follow the finger without a React render for each scroll event.
  const offset = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler((event) => {
    offset.value = event.contentOffset.x;
  });
  // Rounding changes the page at the halfway point: with a width of 400, an offset of 190 is still
  // page 0 and 210 is page 1.
  useAnimatedReaction(
    () => Math.round(offset.value / width),
    (page, previous) => {
      // The first run has no previous page and reports nothing. The reaction runs on the UI
      // thread, so the callback has to be scheduled on the React Native thread.
      if (onScroll && previous !== null && page !== previous) scheduleOnRN(onScroll, page);
    },
  );

  return (
    <View>
      <Animated.ScrollView
        testID="carousel-view"
        horizontal
        pagingEnabled
        scrollEnabled={canSwipe}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        style={{ width }}
      >
        {data.map((item, index) => (
          <View key={item.uri} testID={CAROUSEL_PHOTO_PREVIEW_TEST_ID_PREFIX + index} style={{ width }}>
            {renderItem(item, index, width)}
          </View>
        ))}
        {hasVideo && (
          <View key="single-video-element" testID={CAROUSEL_VIDEO_PREVIEW_TEST_ID} style={{ width }}>
            {renderVideoItem?.(width)}
          </View>
        )}
        {hasThreeSixtyImage && (
          <View key="single-360-image-element" testID={CAROUSEL_360_IMAGE_TEST_ID} style={{ width }}>
            {renderThreeSixtyImageItem?.(width)}
          </View>
        )}
      </Animated.ScrollView>
      <View style={styles.pagination}>
        {canSwipe && (
          <SlidingDots
            count={data.length + Number(hasVideo) + Number(hasThreeSixtyImage)}
            offset={offset}
            pageWidth={width}
            color={dotColor}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The row keeps its fixed height without dots, so a single photo takes up as much room as several.
 */
const styles = StyleSheet.create({
  pagination: { alignItems: 'center', justifyContent: 'center', height: PAGINATION_HEIGHT },
});
