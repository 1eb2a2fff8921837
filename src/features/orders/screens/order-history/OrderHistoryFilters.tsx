import { StyleSheet, View } from 'react-native';
import { KVPicker } from '@/components/kv-mobile-components/pickers/KVPicker';
import { orderHistoryFilters, orderStatusFilters } from '@/core/session/accountTexts';
import { createServiceHistoryDateFilter } from '@/features/garage/state/createServiceHistoryDateFilter';
import type { HistoryChoice } from './useOrderHistory';

interface Option {
  label: string;
  value: string;
}

interface FilterProps {
  label: string;
  accessibilityLabel: string;
  options: readonly Option[];
  chosen: string;
  onChoose: (value: string) => void;
}

const Filter = ({ label, accessibilityLabel, options, chosen, onChoose }: FilterProps) => (
  <KVPicker.Chooser
    label={label}
    textFieldAccessibility={{ accessibilityLabel }}
    items={[...options]}
    index={options.findIndex(({ value }) => value === chosen)}
    onDone={(index) => {
      const { value } = options[index]!;
      if (value !== chosen) onChoose(value);
    }}
    style={styles.filter}
  />
);

interface OrderHistoryFiltersProps {
  isV3: boolean;
  choice: HistoryChoice;
  choose: (change: Partial<HistoryChoice>) => void;
  years: string[];
}

/** By status and year; in the older history by date and kind of purchase. */
export const OrderHistoryFilters = ({ isV3, choice, choose, years }: OrderHistoryFiltersProps) =>
  isV3 ? (
    <View style={styles.row}>
      <Filter
        label="Status"
        accessibilityLabel="filter by order status"
        options={orderStatusFilters}
        chosen={choice.kind}
        onChoose={(kind) => choose({ kind })}
      />
      <Filter
        label="Year"
        accessibilityLabel="filter by year"
        options={years.map((year) => ({ label: year, value: year }))}
        chosen={choice.period}
        onChoose={(period) => choose({ period })}
      />
    </View>
  ) : (
    <View style={styles.row}>
      <Filter
        label="Date"
        accessibilityLabel="filter by date menu"
        options={createServiceHistoryDateFilter('2001')}
        chosen={choice.period}
        onChoose={(period) => choose({ period })}
      />
      <Filter
        label="Purchase Type"
        accessibilityLabel="filter by type of order menu"
        options={orderHistoryFilters}
        chosen={choice.kind}
        onChoose={(kind) => choose({ kind })}
      />
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  filter: { flex: 1, height: 56 },
});
