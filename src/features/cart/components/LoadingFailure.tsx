import { StyleSheet, View } from 'react-native';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';

interface LoadingFailureProps {
  title: string;
  text: string;
  onRetry: () => void;
}

/** In place of a list that couldn't be read: what was known of it before may not be so any more. */
export const LoadingFailure = ({ title, text, onRetry }: LoadingFailureProps) => (
  <View role="alert" style={styles.root}>
    <Title size={3} role="heading" style={styles.text}>
      {title}
    </Title>
    <Body style={styles.text}>{text}</Body>
    <Button size="large" onPress={onRetry} style={styles.button}>
      Try again
    </Button>
  </View>
);

const styles = StyleSheet.create({
  root: { flex: 1, justifyContent: 'center', gap: 8, padding: 32 },
  text: { textAlign: 'center' },
  button: { marginTop: 24 },
});
