import type { StackScreenProps } from '@react-navigation/stack';
import { Dimensions, ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import type { RootRoutes } from '@/navigation/routes';

/** Explains one column of the product finder. */
export function ProductFinderBottomSheet({
  route: {
    params: { title, body },
  },
}: StackScreenProps<RootRoutes, 'ProductFinderBottomSheet'>) {
  return (
    <ScrollView
      style={[styles.panel, { maxHeight: 0.7 * Dimensions.get('window').height }]}
      contentContainerStyle={styles.content}
    >
      <Title role="heading">{title}</Title>
      <Body>{body}</Body>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    width: '100%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  content: { alignItems: 'flex-start', padding: 16, paddingBottom: 30 },
});
