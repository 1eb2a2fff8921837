/*
 * Lays out a deletion page with a fixed toolbar above scrolling text and buttons. The pages pass
 * in all three parts, and the safe area insets keep them clear of the screen's edges.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components';

interface DeletionPageProps {
  toolbar: ReactNode;
  buttons: ReactNode;
  children: ReactNode;
}

/** The layout of both deletion screens: a text, with buttons below it. */
export function DeletionPage({ toolbar, buttons, children }: DeletionPageProps) {
  // The bottom inset goes inside the scrolling content, so it scrolls along with the buttons.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      {toolbar}
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 16 }]}>
        <View style={styles.text}>{children}</View>
        <View style={styles.buttons}>{buttons}</View>
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow` with `space-between` puts the buttons at the bottom under a short text; a long text
 * pushes them down.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  page: { flexGrow: 1, justifyContent: 'space-between', gap: 24, backgroundColor: colors.gray1 },
  text: { gap: 12, padding: 16, backgroundColor: colors.white },
  buttons: { gap: 12, paddingHorizontal: 16 },
});
