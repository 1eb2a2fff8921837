import { StyleSheet, View } from 'react-native';
import { colors, KVPicker } from '@/components/kv-mobile-components';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import type { DateFilterOption } from '@/core/dateFilters';
import { serviceHistoryActionFilters } from '../../state/serviceActions';

interface ServiceHistoryFiltersProps {
  dateFilters: DateFilterOption[];
  dateIndex: number;
  serviceTypeIndex: number;
  onDateSelect: (index: number) => void;
  onFilterSelect: (index: number) => void;
}

/** Makes the touch area higher than the visible field. */
const hitSlop = { top: 5, bottom: 5 };

export function ServiceHistoryFilters({
  dateFilters,
  dateIndex,
  serviceTypeIndex,
  onDateSelect,
  onFilterSelect,
}: ServiceHistoryFiltersProps) {
  const isStacked = useIsStacked();
  const choosers = [
    { name: 'Filter by date', items: dateFilters, index: dateIndex, onDone: onDateSelect },
    {
      name: 'Filter by services',
      items: serviceHistoryActionFilters,
      index: serviceTypeIndex,
      onDone: onFilterSelect,
    },
  ];
  return (
    <View style={[styles.filters, !isStacked && styles.row]}>
      {choosers.map(({ name, ...chooser }) => (
        <View key={name} style={!isStacked && styles.beside}>
          <KVPicker.Chooser
            {...chooser}
            style={styles.chooser}
            textFieldAccessibility={{
              accessibilityLabel: name,
              accessibilityHint: `${chooser.items[chooser.index]?.label} selected`,
              hitSlop,
            }}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  filters: { gap: 16, paddingVertical: 12, backgroundColor: colors.white },
  beside: { flex: 1 },
  chooser: { minHeight: 35 },
});
