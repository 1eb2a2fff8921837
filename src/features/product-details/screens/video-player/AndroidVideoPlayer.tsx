// In a browser, expo-video needs this module, but doesn't import it.
import 'expo-modules-core';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KVIconList } from '@/components/kv-mobile-components';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { ErrorBoundary } from '@/components/kv-mobile-components/errors/ErrorBoundary';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import type { RootRoutes } from '@/navigation/routes';
import { ERROR_PLAYING_VIDEO, ErrorLoadingVideo } from './ErrorLoadingVideo';

function Player({ videoUri }: { videoUri: string }) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const [status, setStatus] = useState<'loading' | 'readyToPlay' | 'error'>('loading');
  const player = useVideoPlayer(videoUri);

  useEffect(() => {
    const subscription = player.addListener('statusChange', (change) => {
      // The player also loads after each jump within the video. The controls must stay visible then.
      if (change.status === 'readyToPlay' || change.status === 'error') setStatus(change.status);
    });
    player.play();
    return () => subscription.remove();
  }, [player]);
  useFocusEffect(
    useCallback(
      () => () => {
        // When the screen closes, the player has already been released.
        try {
          player.pause();
        } catch {}
      },
      [player],
    ),
  );

  if (status === 'error') return <ErrorLoadingVideo errorMessage={ERROR_PLAYING_VIDEO} />;
  const isLoading = status === 'loading';
  return (
    // The controls are at the bottom, and don't leave room for the system's navigation bar.
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <VideoView
        testID="video-player-native"
        // The types of the library don't match each other in the browser build.
        player={player as ComponentProps<typeof VideoView>['player']}
        nativeControls
        contentFit="contain"
        // On phones, full screen is a window of its own without the system bars. The window below stays the same.
        fullscreenOptions={{ enable: true, orientation: 'landscape' }}
        style={[styles.video, isLoading && styles.transparent]}
      />
      <Loading isLoading={isLoading} style={styles.loading} />
      <HeaderIcon
        icon={KVIconList.arrowBackAndroid}
        size={24}
        color={colors.white}
        aria-label="Go back"
        onPress={navigation.goBack}
        style={styles.back}
      />
    </View>
  );
}

export const AndroidVideoPlayer = ({ route }: StackScreenProps<RootRoutes, 'AndroidVideoScreenModal'>) => (
  <ErrorBoundary renderFailure={() => <ErrorLoadingVideo errorMessage={ERROR_PLAYING_VIDEO} />}>
    <Player videoUri={route.params.videoUri} />
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.darkBlack },
  video: { flex: 1 },
  transparent: { opacity: 0 },
  // Below the back button.
  loading: { elevation: 0, backgroundColor: colors.darkBlack },
  back: { position: 'absolute', top: 8, left: 8 },
});
