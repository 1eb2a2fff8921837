import { StyleSheet, View } from 'react-native';
import { colors, LinkButton } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';

/** In place of what could not be loaded. */
export const LoadFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View role="alert" style={styles.block}>
    <Body style={styles.text}>Something went wrong, please try again later.</Body>
    <LinkButton title="Try again" color={colors.black} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, padding: 24 },
  text: { textAlign: 'center' },
});
