import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import WarningIcon from '@/components/kv-mobile-components/errors/WarningIcon';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import type { RootRoutes } from '@/navigation/routes';

/** All that the product finder says of a part type. */
export function FullSpecificationBottomSheet({
  route: {
    params: { header, description, warningMessage },
  },
}: StackScreenProps<RootRoutes, 'FullSpecificationBottomSheet'>) {
  return (
    <ScrollView style={styles.sheet} contentContainerStyle={styles.content}>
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
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 0, width: '100%' },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
