import { StyleSheet, View } from 'react-native';
import { KVPicker } from '@/components/kv-mobile-components/pickers/KVPicker';
import { orderHistoryFilters } from '@/core/session/accountTexts';
import type { DateFilterOption } from '@/features/garage/state/createServiceHistoryDateFilter';

interface RewardsActivityFiltersProps {
  dateIndex: number;
  dateFilters: DateFilterOption[];
  onDateSelect: (index: number) => void;
  purchaseTypeIndex: number;
  onFilterSelect: (index: number) => void;
}

const purchaseTypes = [...orderHistoryFilters];

export const RewardsActivityFilters = ({
  dateIndex,
  dateFilters,
  onDateSelect,
  purchaseTypeIndex,
  onFilterSelect,
}: RewardsActivityFiltersProps) => (
  <View style={styles.row}>
    <KVPicker.Chooser
      label="Date"
      items={dateFilters}
      index={dateIndex}
      onDone={onDateSelect}
      style={styles.filter}
    />
    <KVPicker.Chooser
      label="Purchase Type"
      items={purchaseTypes}
      index={purchaseTypeIndex}
      onDone={onFilterSelect}
      style={styles.filter}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  filter: { flex: 1, height: 56 },
});
