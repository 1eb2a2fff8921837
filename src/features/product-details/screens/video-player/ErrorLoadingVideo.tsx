import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { leaveScreen } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';

export const ERROR_PLAYING_VIDEO = 'There was an error playing this video.';

/** Takes the place of a player that can't play: it says so, and closes. */
export function ErrorLoadingVideo({ errorMessage }: { errorMessage: string }) {
  const navigation = useNavigation();
  useEffect(() => {
    showAlert(errorMessage);
    leaveScreen(navigation);
  }, [errorMessage, navigation]);
  return <View style={styles.screen} />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.darkBlack } });
