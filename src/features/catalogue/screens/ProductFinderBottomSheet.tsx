/*
 * Shows a title and a text from the route's params in a scrolling sheet with rounded upper
 * corners.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { Dimensions, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import type { RootRoutes } from '@/navigation/routes';

/** The explanation of one column of the product finder. */
export function ProductFinderBottomSheet({
  route: {
    params: { title, body },
  },
}: StackScreenProps<RootRoutes, 'ProductFinderBottomSheet'>) {
  // Limits the sheet to 70% of the window, for example 560 of 800; longer text scrolls. The height
  // is read during rendering, so a changed window counts from the next render.
  return (
    <SheetScrollView
      style={[styles.panel, { maxHeight: 0.7 * Dimensions.get('window').height }]}
      spaceBelow={30}
      contentContainerStyle={styles.content}
    >
      <Title role="heading">{title}</Title>
      <Body>{body}</Body>
    </SheetScrollView>
  );
}

/**
 * Without growth, a short text gives a low panel.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    width: '100%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  content: { alignItems: 'flex-start', padding: 16 },
});
