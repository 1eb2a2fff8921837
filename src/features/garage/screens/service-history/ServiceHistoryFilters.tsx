import { StyleSheet, View } from 'react-native';
import { colors, KVPicker } from '@/components/kv-mobile-components';
import { useIsCramped } from '@/components/kv-mobile-components/hooks/useIsCramped';
import type { DateFilterOption } from '@/core/dateFilters';
import { serviceHistoryActionFilters } from '../../state/serviceActions';

interface ServiceHistoryFiltersProps {
  dateFilters: DateFilterOption[];
  dateIndex: number;
  serviceTypeIndex: number;
  onDateSelect: (index: number) => void;
  onFilterSelect: (index: number) => void;
}

/** Higher for the finger than for the eye. */
const hitSlop = { top: 5, bottom: 5 };

export function ServiceHistoryFilters({
  dateFilters,
  dateIndex,
  serviceTypeIndex,
  onDateSelect,
  onFilterSelect,
}: ServiceHistoryFiltersProps) {
  const isCramped = useIsCramped();
  const filter = !isCramped && styles.beside;
  return (
    <View style={[styles.filters, !isCramped && styles.row]}>
      <View style={filter}>
        <KVPicker.Chooser
          items={dateFilters}
          index={dateIndex}
          onDone={onDateSelect}
          style={styles.chooser}
          textFieldAccessibility={{
            accessibilityLabel: 'Filter by date',
            accessibilityHint: `${dateFilters[dateIndex]?.label} selected`,
            hitSlop,
          }}
        />
      </View>
      <View style={filter}>
        <KVPicker.Chooser
          items={serviceHistoryActionFilters}
          index={serviceTypeIndex}
          onDone={onFilterSelect}
          style={styles.chooser}
          textFieldAccessibility={{
            accessibilityLabel: 'Filter by services',
            accessibilityHint: `${serviceHistoryActionFilters[serviceTypeIndex]?.label} selected`,
            hitSlop,
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  filters: { gap: 16, paddingVertical: 12, backgroundColor: colors.white },
  beside: { flex: 1 },
  chooser: { minHeight: 35 },
});
