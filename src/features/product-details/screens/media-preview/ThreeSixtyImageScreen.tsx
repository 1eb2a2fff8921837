import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption } from '@/components/kv-mobile-components/typography';
import { Loader } from '@/design-system';
import { ThreeSixtyVeil } from '../../components/media/ThreeSixtyVeil';
import type { PreviewRoutes } from '../../state/previewRoutes';
import { use360ImageQuery } from '../../state/use360InventoryQuery';
import { getTurnedFrame } from './getTurnedFrame';

const STAGE_HEIGHT = 428;

/** A part that turns with the customer's finger. */
export function ThreeSixtyImageScreen({
  route,
}: {
  route: RouteProp<PreviewRoutes, 'ThreeSixtyImageScreen'>;
}) {
  const { width } = useWindowDimensions();
  const { data: frames = [], isLoading } = use360ImageQuery(route.params.threeSixtyImage?.uri);
  const [index, setIndex] = useState(0);
  /** Where the last turn has ended. */
  const [lastIndex, setLastIndex] = useState(0);
  const [isCovered, setIsCovered] = useState(true);
  useEffect(() => {
    frames.forEach((frame) => void Image.prefetch(frame));
  }, [frames]);

  if (isLoading)
    return (
      <View testID="loader" style={styles.loading}>
        <Loader variant="spinner" />
      </View>
    );
  if (frames.length === 0) return null;

  const drag = Gesture.Pan()
    .runOnJS(true)
    .onUpdate(({ translationX }) => setIndex(getTurnedFrame(translationX, width, frames.length, lastIndex)))
    .onEnd(() => setLastIndex(index));
  return (
    <View style={styles.screen}>
      <View style={styles.stage}>
        <GestureDetector gesture={drag} touchAction="none">
          <View testID="gesture" style={styles.band}>
            <Image
              testID="image"
              alt="The product from the side that you have turned to the front"
              source={{ uri: frames[index] }}
              resizeMode="contain"
              fadeDuration={0}
              style={{ width: width * 0.75, height: width * 0.75 }}
            />
          </View>
        </GestureDetector>
        {isCovered && (
          <Pressable
            role="button"
            aria-label="Turn the product"
            testID="overlay"
            onPress={() => setIsCovered(false)}
            style={StyleSheet.absoluteFill}
          >
            <ThreeSixtyVeil />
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
