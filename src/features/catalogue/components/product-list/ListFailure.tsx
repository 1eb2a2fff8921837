import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import { Body } from '@/components/kv-mobile-components/typography';

/** One line of a list that says what couldn't be loaded. The rest of the list stays. */
export const ListFailure = ({ text, onRetry }: { text: string; onRetry: () => void }) => (
  <View role="alert" style={styles.line}>
    <Body style={styles.text}>{text}</Body>
    <LinkButton title="Try again" color={colors.black} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  text: { flex: 1 },
});
