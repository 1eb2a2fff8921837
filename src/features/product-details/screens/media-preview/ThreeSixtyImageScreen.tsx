/*
 * Shows one picture out of a series taken around a product and swaps it while the customer drags.
 * The travel of the drag gives an index, the index picks a URL, and `RotatingPicture` keeps older
 * pictures beneath the new one until that has loaded. An overlay covers the stage until it is
 * pressed.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption } from '@/components/kv-mobile-components/typography';
import { Loader } from '@/design-system';
import { ThreeSixtyOverlay } from '../../components/media/thumbnails';
import type { PreviewRoutes } from '../../state/previewRoutes';
import { use360ImageQuery } from '../../state/use360InventoryQuery';
import { getTurnedFrame } from './getTurnedFrame';

const STAGE_HEIGHT = 428;

/**
 * Phones show nothing while they load a picture, so the previous one stays until then. Pictures in between are loaded
 * as well, or the part would stand still during a quick drag.
 */
function RotatingPicture({ uri, size }: { uri: string; size: number }) {
  /** The last one is the wanted one. It lies on top. */
  const [pictures, setPictures] = useState([uri]);
  // Setting state during rendering makes React render again before it shows anything. The filter
  // keeps each URL unique, as it is also the key: [a, b] with a wanted again becomes [b, a].
  if (pictures.at(-1) !== uri) setPictures([...pictures.filter((picture) => picture !== uri), uri]);
  // Drops whatever lies under a loaded picture. If b loads in [a, b, c], then [b, c] remains, and
  // b stays visible until c is there. A picture that has already been dropped returns the same
  // array, so nothing changes.
  const removeCoveredPictures = (read: string) =>
    setPictures((all) => (all.includes(read) ? all.slice(all.indexOf(read)) : all));
  return (
    <View
      testID="image"
      accessible
      role="img"
      aria-label="The product from the side that you have turned to the front"
      style={{ width: size, height: size }}
    >
      {pictures.map((picture) => (
        <Image
          key={picture}
          source={{ uri: picture }}
          resizeMode="contain"
          fadeDuration={0}
          onLoad={() => removeCoveredPictures(picture)}
          style={StyleSheet.absoluteFill}
        />
      ))}
    </View>
  );
}

/** A part that the customer rotates by dragging. */
export function ThreeSixtyImageScreen({
  route,
}: {
  route: RouteProp<PreviewRoutes, 'ThreeSixtyImageScreen'>;
}) {
  const { width } = useWindowDimensions();
  const { data: frames = [], isLoading } = use360ImageQuery(route.params.threeSixtyImage?.uri);
  const [index, setIndex] = useState(0);
  /** The index at the end of the last drag. */
  const [lastIndex, setLastIndex] = useState(0);
  const [hasOverlay, setHasOverlay] = useState(true);
  // Fetches the whole series in advance, so that a drag seldom has to wait for the network.
  useEffect(() => {
    frames.forEach((frame) => void Image.prefetch(frame));
  }, [frames]);

  // Must come before the check for an empty list, because `frames` is also empty while the query
  // loads.
  if (isLoading)
    return (
      <View testID="loader" style={styles.loading}>
        <Loader variant="spinner" />
      </View>
    );
  if (frames.length === 0) return null;

  // `translationX` counts from the start of the drag, so `lastIndex` must stay fixed until the
  // end. Otherwise each update would add the whole travel again.
  const getFrameIndex = (travel: number) => getTurnedFrame(travel, width, frames.length, lastIndex);
  // `runOnJS` keeps the callbacks off the UI thread, so they can set React state directly.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .onUpdate(({ translationX }) => setIndex(getFrameIndex(translationX)))
    .onEnd(({ translationX }) => setLastIndex(getFrameIndex(translationX)));
  return (
    <View style={styles.screen}>
      <View style={styles.stage}>
        <GestureDetector gesture={drag} touchAction="none">
          <View testID="gesture" style={styles.band}>
            <RotatingPicture uri={frames[index]!} size={width * 0.75} />
          </View>
        </GestureDetector>
        {hasOverlay && (
          <Pressable
            role="button"
            aria-label="Turn the product"
            testID="overlay"
            onPress={() => setHasOverlay(false)}
            style={StyleSheet.absoluteFill}
          >
            <ThreeSixtyOverlay />
          </Pressable>
        )}
      </View>
      <Caption color={colors.gray5}>Drag image to view all sides</Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', gap: 16, backgroundColor: colors.white },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  stage: { justifyContent: 'center', width: '100%', height: STAGE_HEIGHT },
  band: { alignItems: 'center' },
});
