/*
 * Shows a message with an icon and also passes it to useSpokenAlert. Without a message it draws
 * nothing, so parents can keep it mounted and just change the text.
 */
import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { useSpokenAlert } from '@/design-system/accessibility/useSpokenAlert';
import { MarkedText } from '@/features/fulfillment/components/quantity/MarkedText';

interface ErrorBoxProps {
  /** Text between two pairs of asterisks is bold. */
  children?: string;
  /**
   * Changes the icon and its colour; the role and the spoken text stay the same.
   */
  isWarning?: boolean;
}

export function ErrorBox({ children, isWarning = false }: ErrorBoxProps) {
  // Hooks must run in every render, so this stands before the early return. The markers are
  // removed for speech: "**Next Day Delivery**" is passed on as "Next Day Delivery".
  useSpokenAlert(children?.replaceAll('**', ''));
  if (!children) return null;
  return (
    <View style={styles.row} role="alert">
      <SharedIcon
        icon={isWarning ? KVIconList.mfWarning : KVIconList.mfAlert}
        color={isWarning ? colors.orange4 : colors.red4}
        size={17}
      />
      <MarkedText style={styles.text}>{children}</MarkedText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  text: { flex: 1 },
});
