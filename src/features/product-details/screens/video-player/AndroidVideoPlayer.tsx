import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import * as ScreenOrientation from 'expo-screen-orientation';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type ComponentProps, useCallback, useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { KVIconList } from '@/components/kv-mobile-components';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { ErrorBoundary } from '@/components/kv-mobile-components/errors/ErrorBoundary';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import type { RootRoutes } from '@/navigation/routes';
import { ERROR_PLAYING_VIDEO, ErrorLoadingVideo } from './ErrorLoadingVideo';

/** Computers refuse: their screens don't turn. */
const turnTo = (orientation: ScreenOrientation.OrientationLock) =>
  void ScreenOrientation.lockAsync(orientation).catch(() => {});

function enterFullScreen() {
  turnTo(ScreenOrientation.OrientationLock.LANDSCAPE_LEFT);
  StatusBar.setHidden(true);
}
function leaveFullScreen() {
  turnTo(ScreenOrientation.OrientationLock.PORTRAIT_UP);
  StatusBar.setHidden(false);
}

function Player({ videoUri }: { videoUri: string }) {
  const navigation = useNavigation();
  const [status, setStatus] = useState('loading');
  const player = useVideoPlayer(videoUri);

  useEffect(() => {
    const subscription = player.addListener('statusChange', (change) => setStatus(change.status));
    player.play();
    return () => subscription.remove();
  }, [player]);
  useFocusEffect(
    useCallback(
      () => () => {
        // Closing the screen has released it already.
        try {
          player.pause();
        } catch {}
        leaveFullScreen();
      },
      [player],
    ),
  );

  if (status === 'error') return <ErrorLoadingVideo errorMessage={ERROR_PLAYING_VIDEO} />;
  const isLoading = status === 'loading';
  return (
    <View style={styles.screen}>
      <VideoView
        testID="video-player-native"
        // For browsers, the library's own types disagree.
        player={player as ComponentProps<typeof VideoView>['player']}
        nativeControls
        contentFit="contain"
        // On a phone it fills a window of its own, which the lock doesn't turn.
        fullscreenOptions={{ enable: true, orientation: 'landscape' }}
        onFullscreenEnter={enterFullScreen}
        onFullscreenExit={leaveFullScreen}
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

/** Plays one video of a part. */
export const AndroidVideoPlayer = ({ route }: StackScreenProps<RootRoutes, 'AndroidVideoScreenModal'>) => (
  <ErrorBoundary renderFailure={() => <ErrorLoadingVideo errorMessage={ERROR_PLAYING_VIDEO} />}>
    <Player videoUri={route.params.videoUri} />
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.darkBlack },
  video: { flex: 1 },
  transparent: { opacity: 0 },
  // Below the way back.
  loading: { elevation: 0, backgroundColor: colors.darkBlack },
  back: { position: 'absolute', top: 8, left: 8 },
});
