/*
 * Lists days with their hours, one row each, and falls back to the shared support hours when no
 * days are given.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body } from '@/components/kv-mobile-components/typography';
import { SERVICE_SUPPORT_OPENING_HOURS } from '@/core/constants';

interface OpeningHoursProps {
  /**
   * An empty list replaces the default and renders nothing. Days serve as keys, so each may occur
   * once.
   */
  days?: readonly { day: string; hours: string }[];
}

/** When customer service answers. */
export const OpeningHours = ({ days = SERVICE_SUPPORT_OPENING_HOURS }: OpeningHoursProps) =>
  days.map(({ day, hours }) => (
    <View key={day} style={styles.row}>
      <Body color={colors.gray5}>{day}</Body>
      <Body color={colors.gray5} style={styles.hours}>
        {hours}
      </Body>
    </View>
  ));

/**
 * The automatic margin keeps the hours at the right edge even on a line of their own.
 */
const styles = StyleSheet.create({
  // With large letters the hours go below their day.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    marginBottom: 4,
  },
  hours: { marginLeft: 'auto' },
});
