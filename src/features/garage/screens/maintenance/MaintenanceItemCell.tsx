import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Caption, Subtitle } from '@/components/kv-mobile-components/typography';
import { Add } from '@/design-system';
import type { MaintenanceAction } from '../../state/serviceRecords';

interface MaintenanceItemCellProps {
  item: MaintenanceAction;
  onPress: () => void;
}

/** A recommended task, with a button to log it as done. */
export const MaintenanceItemCell = ({ item: { action, label }, onPress }: MaintenanceItemCellProps) => (
  <View style={styles.cell}>
    <View style={styles.texts}>
      <Caption color={colors.gray5}>{`Action: ${action}`}</Caption>
      <Subtitle size={2}>{label}</Subtitle>
    </View>
    <Pressable role="button" aria-label={`Log ${action} ${label}`} onPress={onPress} style={styles.add}>
      <Add aria-hidden width={24} height={24} color={colors.orange2} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
    paddingLeft: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.gray2,
  },
  texts: { flex: 1, paddingVertical: 12 },
  add: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
});
