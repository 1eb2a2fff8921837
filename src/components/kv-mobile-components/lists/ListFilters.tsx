import { StyleSheet, View } from 'react-native';
import { Chooser } from '../pickers/Chooser';

interface Filter {
  label: string;
  /** For screen readers, in place of the label. */
  name?: string;
  options: readonly { label: string; value: string }[];
  chosen: string;
  onChoose: (value: string) => void;
}

/** What a list is filtered by, side by side. */
export const ListFilters = ({ filters }: { filters: readonly Filter[] }) => (
  <View style={styles.row}>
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
        style={styles.filter}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  filter: { flex: 1, height: 56 },
});
