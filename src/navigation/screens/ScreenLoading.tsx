/*
 * Fills the place of a screen with an empty area and adds a spinner only once the wait has lasted
 * 300 ms.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomIndicator } from '@/components/kv-mobile-components/loading/CustomIndicator';
import { useLoadingPass } from '@/platform/vendors/dynatraceProfiler';

/** Most screens load faster, so no spinner flashes. */
const SPINNER_DELAY_MS = 300;

/** Shown while the code of a screen is loading. */
export function ScreenLoading() {
  useLoadingPass();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SPINNER_DELAY_MS);
    // A screen that arrives after 100 ms unmounts this one, and the timer must not fire
    // afterwards.
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.root} testID="screen-loading">
      {isSlow && (
        <View role="progressbar" aria-label="Loading">
          <CustomIndicator />
        </View>
      )}
    </View>
  );
}

/**
 * Where the parent has no spare height to grow into, minHeight still leaves room for the spinner.
 */
const styles = StyleSheet.create({
  root: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center' },
});
