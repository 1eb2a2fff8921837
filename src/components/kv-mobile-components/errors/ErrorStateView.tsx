import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button, ExclamationCircle, Icon, Text, View } from '@/design-system';

interface ErrorStateViewProps {
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** In place of a page that couldn't be loaded. */
export const ErrorStateView = ({ onRetry, style }: ErrorStateViewProps) => (
  <View align="center" justify="center" attributes={{ role: 'alert' }} style={[styles.column, style]}>
    <Icon svg={ExclamationCircle} size={14} color="300" />
    <Text size="100" weight="bold" align="center" style={styles.title}>
      Sorry, there was an issue on our end.
    </Text>
    <Text size="087" align="center">
      Please refresh and try again.
    </Text>
    <Button onPress={onRetry} style={styles.button}>
      Refresh
    </Button>
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, paddingHorizontal: 16, paddingBottom: 120 },
  title: { marginTop: 16, marginBottom: 4 },
  button: { marginTop: 24, borderRadius: 22 },
});
