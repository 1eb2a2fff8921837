import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design-system/text/Text';

interface ScreenMessageProps {
  title: string;
  text: string;
  /** What can be done about it. */
  children?: ReactNode;
}

/** A short message in the middle of a screen or a sheet. */
export const ScreenMessage = ({ title, text, children }: ScreenMessageProps) => (
  <View style={styles.root}>
    <Text variant="display-3" align="center" attributes={{ role: 'heading' }}>
      {title}
    </Text>
    <Text color="600" align="center">
      {text}
    </Text>
    {children && <View style={styles.actions}>{children}</View>}
  </View>
);

const styles = StyleSheet.create({
  root: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 32,
    paddingVertical: 40,
  },
  actions: { gap: 12, marginTop: 16 },
});
