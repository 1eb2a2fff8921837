/*
 * Puts a centred heading and a divider above the given children in a scrolling sheet. The gap
 * applies between direct children, and those inside a fragment count separately.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { Title } from '@/components/kv-mobile-components/typography';

/** The layout of all sheets about orders. */
export function OrderSheet({ title, children }: { title: string; children: ReactNode }) {
  return (
    <SheetScrollView contentContainerStyle={styles.sheet}>
      <Title role="heading" style={styles.title}>
        {title}
      </Title>
      <View style={styles.divider} />
      {children}
    </SheetScrollView>
  );
}

/**
 * The divider's margin of -16 cancels the sheet's padding of 16, so the two must change together.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 16 },
  title: { textAlign: 'center' },
  divider: { height: 1, marginHorizontal: -16, backgroundColor: colors.gray2 },
});
