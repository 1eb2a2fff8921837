import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Subtitle } from '@/components/kv-mobile-components/typography';

export interface ServiceRowProps {
  label: string;
  value?: string;
}

const ServiceRow = ({ label, value }: ServiceRowProps) => (
  <View style={styles.row}>
    <Subtitle size={3} color={colors.gray5} style={styles.half}>
      {label}
    </Subtitle>
    <Subtitle size={3} semiBold style={[styles.half, styles.value]}>
      {value}
    </Subtitle>
  </View>
);

/** Shows only the rows that have a value. Renders nothing if none has. */
export function ServiceSection({ label, rows }: { label?: string; rows: ServiceRowProps[] }) {
  const filledRows = rows.filter(({ value }) => !!value);
  if (filledRows.length === 0) return null;
  return (
    <View style={styles.section}>
      {!!label && (
        <Subtitle size={2} semiBold role="heading" style={styles.header}>
          {label}
        </Subtitle>
      )}
      {filledRows.map((row) => (
        <ServiceRow key={row.label} {...row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 24, paddingBottom: 8, borderBottomWidth: 1, borderColor: colors.gray1 },
  header: { paddingVertical: 12 },
  row: { minHeight: 32, flexDirection: 'row', alignItems: 'center' },
  // In a browser, a long part number would otherwise push the label aside.
  half: { flex: 1, minWidth: 0 },
  value: { textAlign: 'right' },
});
