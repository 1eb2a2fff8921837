import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { SERVICE_SUPPORT_OPENING_HOURS } from '@/core/session/accountTexts';

interface OpeningHoursProps {
  days?: readonly { day: string; hours: string }[];
}

/** When customer service answers. */
export const OpeningHours = ({ days = SERVICE_SUPPORT_OPENING_HOURS }: OpeningHoursProps) =>
  days.map(({ day, hours }) => (
    <View key={day} style={styles.row}>
      <Body color={colors.gray5}>{day}</Body>
      <Body color={colors.gray5}>{hours}</Body>
    </View>
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 4 },
});
