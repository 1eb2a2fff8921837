/*
 * Draws a pressable row with a label and an arrow to the right. What a press does is up to the
 * caller.
 */
import { StyleSheet } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Body } from '@/components/kv-mobile-components/typography';

export const TopicRow = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <NativeTouchable onPress={onPress} style={styles.row} attributes={{ accessibilityRole: 'button' }}>
    <Body size={1} style={styles.label}>
      {label}
    </Body>
    <SharedIcon icon={KVIconList.caretRight} size={24} color={colors.black} />
  </NativeTouchable>
);

/**
 * The label takes all the free width, which keeps the arrow at the right edge. The height is a
 * minimum, so a label of several lines makes the row grow.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderColor: colors.gray2,
  },
  label: { flex: 1 },
});
