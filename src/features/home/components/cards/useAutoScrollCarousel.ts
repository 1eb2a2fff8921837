/*
 * Runs an interval that asks the carousel for its next page, and offers the handlers that hold it
 * back. The current index is a dependency of the effect, so each page change starts a full new
 * interval. The pause and the scroll offset are refs, read at each tick: changing them neither
 * renders nor restarts the timer.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef, useState } from 'react';

interface AutoScrollOptions {
  carouselItemCount: number;
  carouselRef: RefObject<{ setPage: (index: number) => void } | null>;
  shouldAutoScroll: boolean;
  scrollIntervalMs?: number;
}

/** Changes the pages of a carousel automatically, while its screen is in front and nobody touches it. */
export function useAutoScrollCarousel({
  carouselItemCount,
  carouselRef,
  shouldAutoScroll,
  scrollIntervalMs = 5000,
}: AutoScrollOptions) {
  const isFocused = useIsFocused();
  const [index, setIndex] = useState(0);
  const isPaused = useRef(false);
  /** The scroll position between two pages. 0 when a page rests. */
  const offset = useRef(0);
  const afterPress = useRef<ReturnType<typeof setTimeout>>(undefined);
  const afterScroll = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!isFocused || !shouldAutoScroll || carouselItemCount === 0) return;
    const timer = setInterval(() => {
      if (isPaused.current || offset.current !== 0) return;
      // Wraps around: with 3 pages, index 2 gives 3 % 3 = 0. The check for zero items above keeps
      // this from becoming NaN.
      const next = (index + 1) % carouselItemCount;
      carouselRef.current?.setPage(next);
      setIndex(next);
    }, scrollIntervalMs);
    return () => clearInterval(timer);
  }, [isFocused, shouldAutoScroll, carouselItemCount, index, carouselRef, scrollIntervalMs]);

  useEffect(
    () => () => {
      clearTimeout(afterPress.current);
      clearTimeout(afterScroll.current);
    },
    [],
  );

  const resume = () => {
    isPaused.current = false;
  };
  // Each new event restarts its timer, so the pause ends one interval after the last.
  const resumeLater = (timer: typeof afterPress) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(resume, scrollIntervalMs);
  };

  return {
    onCarouselItemOnPressIn: () => {
      isPaused.current = true;
    },
    onCarouselItemOnPressOut: () => resumeLater(afterPress),
    onPageScrollListener: (page: { offset: number }) => {
      offset.current = page.offset;
      resumeLater(afterScroll);
    },
    onCarouselPageSelected: (page: { position: number }) => {
      setIndex(page.position);
      resume();
    },
  };
}
