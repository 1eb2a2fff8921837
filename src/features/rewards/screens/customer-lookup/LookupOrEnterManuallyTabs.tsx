import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import type { CustomerLookupTab } from './lookupState';

const tabs = [
  { tab: 'LOOKUP', label: 'Lookup My ID' },
  { tab: 'MANUAL_INPUT', label: 'Enter My ID' },
] as const;

interface TabsProps {
  selected: CustomerLookupTab;
  onSelect: (tab: CustomerLookupTab) => void;
}

export const LookupOrEnterManuallyTabs = ({ selected, onSelect }: TabsProps) => (
  <View role="menubar" style={styles.row}>
    {tabs.map(({ tab, label }) => (
      <TouchableOpacity
        key={tab}
        accessibilityRole="menuitem"
        accessibilityLabel={label}
        // Browsers announce `aria-current`, phones announce `selected`.
        aria-current={tab === selected}
        accessibilityState={{ selected: tab === selected }}
        onPress={() => onSelect(tab)}
        style={[styles.tab, tab === selected && styles.selected]}
      >
        <Body bold={tab === selected}>{label}</Body>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 16 },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    borderBottomWidth: 3,
    borderBottomColor: colors.gray2,
  },
  selected: { borderBottomColor: colors.orange2 },
});
