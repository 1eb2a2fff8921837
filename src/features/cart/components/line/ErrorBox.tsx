import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Caption } from '@/components/kv-mobile-components/typography';
import { useSpokenAlert } from '@/design-system/accessibility/useSpokenAlert';

interface ErrorBoxProps {
  /** What stands between two pairs of asterisks is shown bold. */
  children?: string;
  isWarning?: boolean;
}

export function ErrorBox({ children, isWarning = false }: ErrorBoxProps) {
  useSpokenAlert(children?.replaceAll('**', ''));
  if (!children) return null;
  // Every second piece stood between asterisks.
  const pieces = children.split(/\*\*(.*?)\*\*/);
  return (
    <View style={styles.row} role="alert">
      <SharedIcon
        icon={isWarning ? KVIconList.mfWarning : KVIconList.mfAlert}
        color={isWarning ? colors.orange4 : colors.red4}
        size={17}
      />
      <Caption color={colors.gray6} style={styles.text}>
        {pieces.map((piece, index) =>
          index % 2 ? (
            <Caption key={index} bold color={colors.gray6}>
              {piece}
            </Caption>
          ) : (
            piece
          ),
        )}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  text: { flex: 1 },
});
