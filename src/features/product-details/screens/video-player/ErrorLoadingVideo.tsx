/*
 * Ends a failed video screen with a message and an empty dark view in place of the player.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { leaveScreen } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';

export const ERROR_PLAYING_VIDEO = 'There was an error playing this video.';

/** Shown in place of a broken player: shows an alert and closes the screen. */
export function ErrorLoadingVideo({ errorMessage }: { errorMessage: string }) {
  const navigation = useNavigation();
  // Alert and navigation are side effects, so they wait until the view has rendered; doing them
  // during the render could repeat them.
  useEffect(() => {
    showAlert(errorMessage);
    leaveScreen(navigation);
  }, [errorMessage, navigation]);
  return <View style={styles.screen} />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.darkBlack } });
