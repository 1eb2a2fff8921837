/*
 * Fills a gallery page with a play button and lets a drag on it change the page. The URL and the
 * position come from the gallery context, and `usePaging` moves the row. A press opens the video
 * screen only if the URL passes the check, otherwise it shows an alert.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Icon, PlayCircle } from '@/design-system';
import { showAlert } from '@/platform/alert';
import { useGalleryPage } from './GalleryContext';
import { usePaging } from './usePaging';

/** Only accepts web addresses. Other URLs from a service, such as "javascript:", could run code. */
export const isValidHttpUrl = (text: string): boolean =>
  URL.canParse(text) && ['http:', 'https:'].includes(new URL(text).protocol);

export const INVALID_VIDEO_MESSAGE = 'Video playback could not be started.';

/** A play button for a video, which opens on a screen of its own. */
export function DefaultRenderVideo({ item, label }: { item: string; label: string }) {
  const navigation = useNavigation();
  const play = () =>
    isValidHttpUrl(item)
      ? navigation.navigate('AndroidVideoScreenModal', { videoUri: item })
      : showAlert(INVALID_VIDEO_MESSAGE);
  return (
    <View style={styles.stage}>
      <Pressable role="button" aria-label={label} testID="generic-video-play-button" onPress={play}>
        <Icon svg={PlayCircle} size={20} color="secondary" />
      </Pressable>
    </View>
  );
}

export function VideoGalleryItem() {
  const { item, index, length } = useGalleryPage();
  const { dragPage, endDrag } = usePaging();
  // The drag starts after 10 points, which leaves a plain press to the play button. `endDrag` is
  // passed as it is, because its parameters are those of `onEnd`: the event and whether the
  // gesture succeeded.
  const pan = Gesture.Pan()
    .minDistance(10)
    .onUpdate(({ translationX }) => dragPage(translationX))
    .onEnd(endDrag);
  return (
    <GestureDetector gesture={pan} touchAction="none">
      <View style={styles.page}>
        <DefaultRenderVideo item={item} label={`Play video ${index + 1} of ${length}`} />
      </View>
    </GestureDetector>
  );
}

/**
 * The page takes the full height around the stage of 197 points, so a drag above or below the dark
 * area works too.
 */
const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center', height: 197, backgroundColor: colors.darkBlack },
  page: { flex: 1, justifyContent: 'center' },
});
