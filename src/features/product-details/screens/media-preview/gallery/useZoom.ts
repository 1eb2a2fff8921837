/*
 * Keeps the scale and the offset of one page in shared values and turns them into an animated
 * style. A gesture first calls `hold`, which records the starting state, and then `move` or
 * `scaleBy`, which calculate from that record. `release` and `toggle` finish with an animation.
 * The page's parent hears of a change between normal and zoomed through `onScaleValueChanged`.
 */
import { useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useGalleryPage } from './GalleryContext';

const animation = { duration: 200 };
/** A smaller zoom is hardly visible. */
const SCALED = 1.01;

/** Zooms a page and moves it, but never past its edges. All functions run on the UI thread. */
export function useZoom() {
  const { width, height, doubleTapScale, maxScale, onScaleValueChanged } = useGalleryPage();
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  /** The state at the start of the gesture, and the distance of the fingers from the centre. */
  const gestureStart = useSharedValue({ scale: 1, x: 0, y: 0, focalX: 0, focalY: 0 });

  const clampOffset = (offset: number, side: number, by: number) => {
    'worklet';
    // Half of what sticks out. A page 400 wide at scale 3 measures 1200, so it can move 400 to
    // either side. At scale 1 it can't move.
    const max = (side * (by - 1)) / 2;
    return Math.min(Math.max(offset, -max), max);
  };
  /** Keeps the point under the fingers at its place. */
  const getOffset = (next: number) => {
    'worklet';
    // Example: from scale 1 to 3 with the fingers 100 right of the centre and no offset yet, x
    // becomes 100 - 100 * 3 = -200.
    const from = gestureStart.get();
    const grown = next / from.scale;
    return {
      x: clampOffset(from.focalX - (from.focalX - from.x) * grown, width, next),
      y: clampOffset(from.focalY - (from.focalY - from.y) * grown, height, next),
    };
  };
  const isZoomed = () => {
    'worklet';
    return scale.get() > SCALED;
  };
  // Takes a position from the top left corner of the page and stores it from the centre, around
  // which the page is scaled.
  const hold = (focalX: number, focalY: number) => {
    'worklet';
    gestureStart.set({
      scale: scale.get(),
      x: x.get(),
      y: y.get(),
      focalX: focalX - width / 2,
      focalY: focalY - height / 2,
    });
  };
  const resetZoom = () => {
    'worklet';
    scale.set(withTiming(1, animation));
    x.set(withTiming(0, animation));
    y.set(withTiming(0, animation));
  };

  // The offsets stand before the scale, so they count in screen points and aren't multiplied by
  // it.
  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  useAnimatedReaction(
    () => scale.get() > SCALED,
    (isLarge, wasLarge) => {
      // `wasLarge` is null on the first run, which reports nothing.
      if (onScaleValueChanged && wasLarge !== null && isLarge !== wasLarge)
        scheduleOnRN(onScaleValueChanged, isLarge);
    },
  );

  return {
    isZoomed,
    hold,
    // Expects the whole travel since `hold`, not the last step.
    move: (byX: number, byY: number) => {
      'worklet';
      x.set(clampOffset(gestureStart.get().x + byX, width, scale.get()));
      y.set(clampOffset(gestureStart.get().y + byY, height, scale.get()));
    },
    scaleBy: (factor: number) => {
      'worklet';
      // The offset must use the limited scale, or the photo would drift on at the limit. From 3, a
      // factor of 3 gives 6 with a maximum of 6.
      const next = Math.min(Math.max(gestureStart.get().scale * factor, 1), maxScale);
      const offset = getOffset(next);
      scale.set(next);
      x.set(offset.x);
      y.set(offset.y);
    },
    release: () => {
      'worklet';
      // A pinch that ends at 1.01 or less returns to exactly 1 and to the centre. A larger zoom
      // stays.
      if (!isZoomed()) resetZoom();
    },
    toggle: (focalX: number, focalY: number) => {
      'worklet';
      if (isZoomed()) {
        resetZoom();
        return;
      }
      hold(focalX, focalY);
      const offset = getOffset(doubleTapScale);
      scale.set(withTiming(doubleTapScale, animation));
      x.set(withTiming(offset.x, animation));
      y.set(withTiming(offset.y, animation));
    },
    style,
  };
}
