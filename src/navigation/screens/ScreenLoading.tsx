import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomIndicator } from '@/components/kv-mobile-components/loading/CustomIndicator';
import { useLoadingPass } from '@/platform/vendors/dynatraceProfiler';

/** Most screens are there sooner, and then nothing flickers. */
const SPINNER_DELAY_MS = 300;

/** Stands in for a screen whose code is on its way. */
export function ScreenLoading() {
  useLoadingPass();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SPINNER_DELAY_MS);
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

const styles = StyleSheet.create({
  root: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center' },
});
