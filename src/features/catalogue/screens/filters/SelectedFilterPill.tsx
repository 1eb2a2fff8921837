import { StyleSheet } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Body } from '@/components/kv-mobile-components/typography';
import { kebabCase } from '@/core/formatters';
import type { Refinement } from '../../state/productRecords';

interface SelectedFilterPillProps {
  filter: Refinement;
  onPress: (filter: Refinement) => void;
}

/** A selected filter. A press removes it. */
export const SelectedFilterPill = ({ filter, onPress }: SelectedFilterPillProps) => (
  <NativeTouchable
    onPress={() => onPress(filter)}
    style={styles.pill}
    attributes={{
      testID: `pill-button-${kebabCase(filter.name)}`,
      accessibilityLabel: `Remove ${filter.name}`,
    }}
  >
    <Body size={3}>{filter.name}</Body>
    <SharedIcon icon={KVIconList.closeAndroid} size={16} color={colors.gray6} />
  </NativeTouchable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    padding: 12,
    paddingRight: 6,
    borderWidth: 1,
    borderColor: colors.gray6,
    borderRadius: 5,
  },
});
