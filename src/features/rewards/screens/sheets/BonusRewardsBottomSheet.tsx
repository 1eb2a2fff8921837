/*
 * Shows a title and a text that both come from the route params, so whoever opens the sheet
 * supplies the wording.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import type { RootRoutes } from '@/navigation/routes';

/** The terms of a product's bonus reward. */
export function BonusRewardsBottomSheet({ route }: StackScreenProps<RootRoutes, 'BonusRewardsBottomSheet'>) {
  return (
    <SheetScrollView contentContainerStyle={styles.content}>
      <Title role="heading" style={styles.title}>
        {route.params.title}
      </Title>
      <Body>{route.params.content}</Body>
    </SheetScrollView>
  );
}

/**
 * The sheet's content has no side padding of its own here, so `content` sets it for the title and
 * the text.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  title: { marginBottom: 16, textAlign: 'center' },
});
