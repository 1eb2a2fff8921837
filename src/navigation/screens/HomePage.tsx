/*
 * Lays out a scrolling page with the logo, then the children it is given, then a note about what
 * is to come. It reads nothing but the safe area, so the caller decides what the middle shows.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { KestrovaLogo } from '@/design-system/logos/KestrovaLogo';

/** What there is to see of Home, around the chosen vehicle. */
export function HomePage({ children }: { children: ReactNode }) {
  // Added to the padding so the logo starts below the status bar: an inset of 47 gives 71.
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 24 }]}>
      <KestrovaLogo variant="full" width={170} height={40} />
      {children}
      <Body color={colors.gray5}>
        We're still working on the rest of this page. Offers, your store and your orders will be here.
      </Body>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingBottom: 24 },
});
