import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design-system/text/Text';

/** The title of a rewards tooltip, with what closes it at the end of the row. */
export const TooltipHeading = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text fontFamily="headline" size="112" weight="heavy" textCase="uppercase" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 8 },
  title: { maxWidth: '75%' },
});
