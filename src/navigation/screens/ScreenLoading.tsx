import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useLoadingPass } from '@/platform/vendors/dynatraceProfiler';

/** Most screens are there sooner, and then nothing flickers. */
const QUIET_MS = 300;

/** Stands in for a screen whose code is on its way. */
export function ScreenLoading() {
  useLoadingPass();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), QUIET_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.root} testID="screen-loading">
      {isSlow && <ActivityIndicator size="large" color={colors.orange2} aria-label="Loading" />}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center' },
});
