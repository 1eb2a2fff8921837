import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { formatDay } from '@/core/days';
import type { VehicleRecall } from '../../api/wire';

interface RecallCellProps {
  recall: VehicleRecall;
  onCellPress: (recall: VehicleRecall) => void;
}

export function RecallCell({ recall, onCellPress }: RecallCellProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={() => onCellPress(recall)}
      style={styles.cell}
    >
      <View style={styles.date}>
        <Caption color={colors.gray4} numberOfLines={1}>
          {formatDay(recall.date, 'MM/DD/YY')}
        </Caption>
      </View>
      <View style={styles.texts}>
        <Body size={2} numberOfLines={2} style={styles.title}>
          {recall.title}
        </Body>
        <Caption color={colors.gray4} numberOfLines={1}>{`Number: ${recall.id}`}</Caption>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 86,
    paddingVertical: 8,
    marginVertical: 4,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colors.gray1,
    backgroundColor: colors.white,
  },
  date: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRightWidth: 1,
    borderColor: colors.gray2,
  },
  texts: { flex: 1, marginHorizontal: 12 },
  title: { marginBottom: 4 },
});
