/*
 * Shows a heading with its text, and a warning, in a scrolling sheet. All content comes from the
 * route's params. The heading and the description appear only together, while the warning doesn't
 * depend on them.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import WarningIcon from '@/components/kv-mobile-components/errors/WarningIcon';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import type { RootRoutes } from '@/navigation/routes';

/** The full text of the product finder. */
export function FullSpecificationBottomSheet({
  route: {
    params: { header, description, warningMessage },
  },
}: StackScreenProps<RootRoutes, 'FullSpecificationBottomSheet'>) {
  // The double negation turns an empty string into false, so no bare string ends up outside a text
  // component.
  return (
    <SheetScrollView style={styles.sheet} spaceBelow={32} contentContainerStyle={styles.content}>
      {!!header && !!description && (
        <>
          <Title role="heading">{header}</Title>
          <Body>{description}</Body>
        </>
      )}
      {!!warningMessage && (
        <View style={styles.warning}>
          <WarningIcon />
          <Caption style={styles.text}>{warningMessage}</Caption>
        </View>
      )}
    </SheetScrollView>
  );
}

/**
 * The sheet doesn't grow beyond its content, and the warning text takes the width beside the icon
 * and wraps there.
 */
const styles = StyleSheet.create({
  sheet: { flexGrow: 0, width: '100%' },
  content: { gap: 16, padding: 16 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
