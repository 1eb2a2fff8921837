/*
 * Draws a play button on a dark stage and decides at the press what happens: a web address opens
 * the video screen, anything else shows an alert.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Icon, PlayCircle } from '@/design-system';
import { showAlert } from '@/platform/alert';
import { isValidHttpUrl } from './isValidHttpUrl';

export const INVALID_VIDEO_MESSAGE = 'Video playback could not be started.';

/** Stands for a video, which its own screen plays. */
export function DefaultRenderVideo({ item, label }: { item: string; label: string }) {
  const navigation = useNavigation();
  // The check belongs to the press and not to the rendering, so a page with an unusable URL still
  // has its button, and the customer learns of the problem only on trying to play it.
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

const styles = StyleSheet.create({
  stage: { alignItems: 'center', justifyContent: 'center', height: 197, backgroundColor: colors.darkBlack },
});
