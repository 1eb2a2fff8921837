import { StyleSheet, View } from 'react-native';
import { useIsStacked } from '../hooks/useIsStacked';
import { Chooser } from '../pickers/Chooser';

interface Filter {
  label: string;
  /** The name for screen readers, instead of the label. */
  name?: string;
  options: readonly { label: string; value: string }[];
  chosen: string;
  onChoose: (value: string) => void;
}

/** The filters of a list. */
export function ListFilters({ filters }: { filters: readonly Filter[] }) {
  const isStacked = useIsStacked();
  return (
    <View style={[styles.filters, !isStacked && styles.row]}>
      {filters.map(({ label, name, options, chosen, onChoose }) => (
        <Chooser
          key={label}
          label={label}
          textFieldAccessibility={name ? { accessibilityLabel: name } : undefined}
          items={[...options]}
          index={options.findIndex(({ value }) => value === chosen)}
          onDone={(index) => {
            const { value } = options[index]!;
            if (value !== chosen) onChoose(value);
          }}
          style={[styles.filter, !isStacked && styles.beside]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  filters: { gap: 12 },
  row: { flexDirection: 'row' },
  filter: { height: 56 },
  beside: { flex: 1 },
});
