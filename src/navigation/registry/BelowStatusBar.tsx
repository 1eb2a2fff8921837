import { type ReactNode, useMemo } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';

/** Gives the status bar a white ground of its own. What is inside finds no space left to keep free above. */
export function BelowStatusBar({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const remaining = useMemo(() => ({ ...insets, top: 0 }), [insets]);
  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <StatusBar animated translucent={false} backgroundColor="white" barStyle="dark-content" />
      <SafeAreaInsetsContext value={remaining}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
