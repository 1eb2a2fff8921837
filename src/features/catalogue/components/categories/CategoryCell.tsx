import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { mapCategoryIcon } from '@/components/kv-mobile-components/icons/mapCategoryIcon';
import { Body } from '@/components/kv-mobile-components/typography';

interface CategoryCellProps {
  category: { label?: string };
  shouldShowIcon?: boolean;
}

export const CategoryCell = ({ category: { label = '' }, shouldShowIcon = false }: CategoryCellProps) => (
  <>
    <View style={styles.row}>
      {shouldShowIcon && <SharedIcon icon={mapCategoryIcon(label)} size={24} color={colors.gray6} />}
      <Body size={1} style={styles.label}>
        {label}
      </Body>
      <SharedIcon icon={KVIconList.caretRight} size={24} color={colors.gray4} />
    </View>
    <View style={styles.divider} />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 18, paddingHorizontal: 16 },
  label: { flex: 1 },
  divider: { height: 1, backgroundColor: colors.gray2 },
});
