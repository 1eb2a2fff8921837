import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { pictureKeys } from '@/platform/arrow-keys';
import { useGalleryPage } from './GalleryContext';
import { usePaging } from './usePaging';
import { useZoom } from './useZoom';

/** Fits a photo into its page, but never enlarges it. */
export const DefaultRenderImage = ({ item, label }: { item: string; label: string }) => (
  <KVImage source={{ uri: item }} alt={label} resizeMode="center" style={styles.photo} />
);

/**
 * A photo that can be zoomed with a pinch or a double tap. A drag with one finger moves a zoomed photo. If the photo
 * isn't zoomed, the drag changes the page.
 */
export function PhotoGalleryItem() {
  const { item, index, length, isShown, width, height } = useGalleryPage();
  const { dragPage, endDrag } = usePaging();
  // The gestures copy every object that they use. An animated style must not be copied, so it is separate from `zoom`.
  const { style, ...zoom } = useZoom();

  const pan = Gesture.Pan()
    .maxPointers(1)
    .minDistance(10)
    .onStart(({ x, y }) => {
      if (zoom.isZoomed()) zoom.hold(x, y);
    })
    .onUpdate(({ translationX, translationY }) => {
      if (zoom.isZoomed()) zoom.move(translationX, translationY);
      else dragPage(translationX);
    })
    .onEnd((swipe, isDone) => {
      if (!zoom.isZoomed()) endDrag(swipe, isDone);
    });
  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => zoom.hold(focalX, focalY))
    // The zoom keeps its first centre. When one finger is lifted, a phone reports the position of the other one.
    .onUpdate(({ scale }) => zoom.scaleBy(scale))
    .onEnd(() => zoom.release());
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(({ x, y }) => zoom.toggle(x, y));

  const label = `Picture ${index + 1} of ${length}`;
  const keys = pictureKeys(
    `Zoom ${label}`,
    isShown,
    () => zoom.toggle(width / 2, height / 2),
    (right, down) => {
      if (!zoom.isZoomed()) return;
      zoom.hold(0, 0);
      zoom.move(-right, -down);
    },
  );

  return (
    <View {...keys} aria-hidden={!isShown} style={styles.page}>
      <GestureDetector gesture={Gesture.Race(doubleTap, Gesture.Simultaneous(pinch, pan))} touchAction="none">
        <Animated.View testID={`gallery-photo-${index}`} style={styles.page}>
          <Animated.View style={[styles.page, style]}>
            <DefaultRenderImage item={item} label={label} />
          </Animated.View>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { width: '100%', height: '100%' },
  page: { flex: 1 },
});
