import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Caption, Subtitle } from '@/components/kv-mobile-components/typography';
import { formatDay } from '@/core/days';

interface ServiceHistoryListItemProps {
  action: string;
  date: string;
  mileage: string;
  name: string;
  onPress: () => void;
}

/** 1499 becomes "1K miles", 1500 "2K miles". */
function formatMileage(mileage: string) {
  const miles = Number(mileage);
  return miles >= 1000 ? `${Math.round(miles / 1000)}K miles` : `${mileage} miles`;
}

export function ServiceHistoryListItem({
  action,
  date,
  mileage,
  name,
  onPress,
}: ServiceHistoryListItemProps) {
  const isStacked = useIsStacked();
  return (
    <NativeTouchable
      onPress={onPress}
      style={[styles.item, !isStacked && styles.row]}
      attributes={{ accessibilityRole: 'button' }}
    >
      <View style={isStacked ? styles.dateAbove : styles.date}>
        <Caption color={colors.gray5}>{formatDay(date, 'MM/DD/YYYY')}</Caption>
      </View>
      <View style={[styles.texts, !isStacked && styles.besideDate]}>
        <Caption color={colors.gray5}>{formatMileage(mileage)}</Caption>
        <View style={!isStacked && styles.line}>
          <Subtitle size={2} bold style={!isStacked && styles.action}>
            {action.charAt(0).toUpperCase() + action.slice(1)}
          </Subtitle>
          <Subtitle size={2} numberOfLines={2} style={!isStacked && styles.name}>
            {name}
          </Subtitle>
        </View>
      </View>
    </NativeTouchable>
  );
}

const styles = StyleSheet.create({
  item: {
    minHeight: 64,
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.gray1,
  },
  row: { flexDirection: 'row' },
  dateAbove: { paddingTop: 8, paddingHorizontal: 8 },
  date: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderColor: colors.gray1,
  },
  besideDate: { flex: 3 },
  texts: { justifyContent: 'center', gap: 4, padding: 8 },
  line: { flexDirection: 'row', gap: 8 },
  action: { flex: 4 },
  name: { flex: 6 },
});
