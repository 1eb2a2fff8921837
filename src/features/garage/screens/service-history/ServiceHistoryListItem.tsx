import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Caption, Subtitle } from '@/components/kv-mobile-components/typography';
import { formatServiceDate } from '@/features/garage/state/formatServiceDate';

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

export const ServiceHistoryListItem = ({
  action,
  date,
  mileage,
  name,
  onPress,
}: ServiceHistoryListItemProps) => (
  <NativeTouchable onPress={onPress} style={styles.row} attributes={{ accessibilityRole: 'button' }}>
    <View style={styles.date}>
      <Caption color={colors.gray5}>{formatServiceDate(date)}</Caption>
    </View>
    <View style={styles.texts}>
      <Caption color={colors.gray5}>{formatMileage(mileage)}</Caption>
      <View style={styles.line}>
        <Subtitle size={2} bold style={styles.action}>
          {action.charAt(0).toUpperCase() + action.slice(1)}
        </Subtitle>
        <Subtitle size={2} numberOfLines={2} style={styles.name}>
          {name}
        </Subtitle>
      </View>
    </View>
  </NativeTouchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: 64,
    marginBottom: 8,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.gray1,
  },
  date: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderColor: colors.gray1,
  },
  texts: { flex: 3, justifyContent: 'center', gap: 4, padding: 8 },
  line: { flexDirection: 'row', gap: 8 },
  action: { flex: 4 },
  name: { flex: 6 },
});
