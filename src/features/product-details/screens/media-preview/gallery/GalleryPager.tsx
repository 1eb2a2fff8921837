/*
 * Puts all pages side by side and shows one of them by moving the whole row. The items in the
 * pages get two shared values through the context: they move the row with `translateX` and choose
 * a page with `currentIndex`. A reaction carries a new index back to React state, which decides
 * which pages have content.
 */
import { type ReactElement, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { GalleryContext } from './GalleryContext';

export interface GalleryPagerHandle {
  /** Changes the page without an animation. */
  setPage: (index: number) => void;
}

interface GalleryPagerProps {
  /** The URLs of photos or videos. */
  data: readonly string[];
  initialIndex?: number;
  /** The maximum number of rendered pages: the visible one and its neighbours. */
  numToRender?: number;
  emptySpaceWidth?: number;
  doubleTapScale?: number;
  maxScale?: number;
  onScaleValueChanged?: (isZoomed: boolean) => void;
  onIndexChange?: (index: number) => void;
  /** Renders a page and handles its gestures. The data of the page comes from `GalleryContext`. */
  children: ReactElement;
  ref?: Ref<GalleryPagerHandle>;
}

/** A row of pages, each as large as the pager. */
export function GalleryPager({
  data,
  initialIndex = 0,
  numToRender = 5,
  emptySpaceWidth = 40,
  doubleTapScale = 3,
  maxScale = 6,
  onScaleValueChanged,
  onIndexChange,
  children,
  ref,
}: GalleryPagerProps) {
  const window = useWindowDimensions();
  // The window size is a first guess. `onLayout` replaces it with the size that the pager really
  // has.
  const [{ width, height }, setSize] = useState({ width: window.width, height: window.height });
  // Page i is in view at an offset of -i * step. With a width of 400 and a gap of 40, page 2 lies
  // at -880. `usePaging` calculates the same step from the context, so both must change together.
  const step = width + emptySpaceWidth;
  const [page, setPage] = useState(initialIndex);
  const currentIndex = useSharedValue(initialIndex);
  const translateX = useSharedValue(-initialIndex * step);

  const showPage = (index: number) => {
    setPage(index);
    onIndexChange?.(index);
  };
  useAnimatedReaction(
    () => currentIndex.get(),
    (index, previous) => {
      // `previous` is null on the first run, so the initial page is reported to `onIndexChange` as
      // well. The reaction runs on the UI thread, and React state has to be set from the RN
      // thread.
      if (index !== previous) scheduleOnRN(showPage, index);
    },
  );
  // The width changes when the phone is rotated.
  useEffect(() => {
    translateX.set(-currentIndex.get() * step);
  }, [currentIndex, step, translateX]);
  useImperativeHandle(
    ref,
    () => ({
      // Setting `currentIndex` is enough to update the `page` state, through the reaction above.
      // The index isn't limited here, so the caller must pass one that exists.
      setPage: (index) => {
        currentIndex.set(index);
        translateX.set(-index * step);
      },
    }),
    [currentIndex, step, translateX],
  );

  const positionStyle = useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] }));
  // Every page keeps a view of full size, even without content, or the later pages would slide out
  // of place. With `numToRender` 5 and page 3 in view, pages 1 to 5 have content.
  return (
    <View style={styles.pager} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <Animated.View style={[styles.row, { gap: emptySpaceWidth }, positionStyle]}>
        {data.map((item, index) => (
          <View key={`${index} ${item}`} style={{ width, height }}>
            {Math.abs(index - page) <= (numToRender - 1) / 2 && (
              <GalleryContext
                value={{
                  translateX,
                  currentIndex,
                  item,
                  index,
                  isShown: index === page,
                  length: data.length,
                  width,
                  height,
                  emptySpaceWidth,
                  doubleTapScale,
                  maxScale,
                  onScaleValueChanged,
                }}
              >
                {children}
              </GalleryContext>
            )}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  row: { flex: 1, flexDirection: 'row' },
});
