import { useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useGalleryPage } from './GalleryContext';

const calmly = { duration: 200 };
/** Hardly anyone sees less. */
const SCALED = 1.01;

/** Enlarges a page and moves it, never past its edges. All of it runs where the gesture does. */
export function useZoom() {
  const { width, height, doubleTapScale, maxScale, onScaleValueChanged } = useGalleryPage();
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  /** As it was when the fingers came down, and how far from the middle they did. */
  const held = useSharedValue({ scale: 1, x: 0, y: 0, focalX: 0, focalY: 0 });

  const keepInside = (offset: number, side: number, by: number) => {
    'worklet';
    const most = (side * (by - 1)) / 2;
    return Math.min(Math.max(offset, -most), most);
  };
  /** What lay under the fingers as they came down stays there. */
  const getPlace = (next: number) => {
    'worklet';
    const from = held.get();
    const grown = next / from.scale;
    return {
      x: keepInside(from.focalX - (from.focalX - from.x) * grown, width, next),
      y: keepInside(from.focalY - (from.focalY - from.y) * grown, height, next),
    };
  };
  const isScaled = () => {
    'worklet';
    return scale.get() > SCALED;
  };
  const hold = (focalX: number, focalY: number) => {
    'worklet';
    held.set({
      scale: scale.get(),
      x: x.get(),
      y: y.get(),
      focalX: focalX - width / 2,
      focalY: focalY - height / 2,
    });
  };
  const shrink = () => {
    'worklet';
    scale.set(withTiming(1, calmly));
    x.set(withTiming(0, calmly));
    y.set(withTiming(0, calmly));
  };

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  useAnimatedReaction(
    () => scale.get() > SCALED,
    (isLarge, wasLarge) => {
      if (onScaleValueChanged && wasLarge !== null && isLarge !== wasLarge)
        scheduleOnRN(onScaleValueChanged, isLarge);
    },
  );

  return {
    isScaled,
    hold,
    move: (byX: number, byY: number) => {
      'worklet';
      x.set(keepInside(held.get().x + byX, width, scale.get()));
      y.set(keepInside(held.get().y + byY, height, scale.get()));
    },
    scaleBy: (factor: number) => {
      'worklet';
      const next = Math.min(Math.max(held.get().scale * factor, 1), maxScale);
      const place = getPlace(next);
      scale.set(next);
      x.set(place.x);
      y.set(place.y);
    },
    release: () => {
      'worklet';
      if (!isScaled()) shrink();
    },
    toggle: (focalX: number, focalY: number) => {
      'worklet';
      if (isScaled()) {
        shrink();
        return;
      }
      hold(focalX, focalY);
      const place = getPlace(doubleTapScale);
      scale.set(withTiming(doubleTapScale, calmly));
      x.set(withTiming(place.x, calmly));
      y.set(withTiming(place.y, calmly));
    },
    style,
  };
}
