import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { getLoadingSelector } from '@/core/store/loading';

/** What takes less doesn't cover anything: a flash would only startle. */
const QUIET_MS = 300;
/** A service that hangs must not lock the shop. */
const LONGEST_MS = 10_000;

function useBounded(isBusy: boolean): boolean {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (!isBusy) return;
    const timers = [
      setTimeout(() => setIsShown(true), QUIET_MS),
      setTimeout(() => setIsShown(false), LONGEST_MS),
    ];
    return () => {
      timers.forEach(clearTimeout);
      setIsShown(false);
    };
  }, [isBusy]);
  return isShown;
}

/** Covers the shop while the server's configuration comes anew or somebody signs in. */
export function BusyOverlay() {
  const isBusy = useAppSelector(
    (state) =>
      getLoadingSelector(state, LOADING_TAGS.GLOBAL_CONFIG) ||
      getLoadingSelector(state, LOADING_TAGS.LOGGING_IN),
  );
  const isShown = useBounded(isBusy);
  return (
    isShown && (
      <View style={StyleSheet.absoluteFill}>
        <ActivityIndicator />
      </View>
    )
  );
}
