/*
 * Lists a store's hours day by day, or a single notice when the store is temporarily closed.
 * StoreHours puts today first and hands each day to a Row, which turns it into text through
 * getHoursText and picks the colour from that text. Today's name comes from getTodayDay and must
 * match the keys of the hours, or no loaded day would be marked as today.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVCard';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Caption, Title } from '@/components/kv-mobile-components/typography';
import { useRerenderOnReturn } from '@/core/useRerenderOnReturn';
import {
  getTodayDay,
  isClosedForHolidays,
  isOpenDayAndNight,
  isOpenAllDay,
  type WeekHours,
} from '../../state/openingHours';
import type { StoreDayHours } from '../../state/storeRecords';

/**
 * Row compares the finished text with this constant to choose the holiday colour, so both places
 * must keep using it.
 */
const CLOSED = 'Closed';

/**
 * The order of the checks matters. A day that lacks an opening or closing time is "Closed" even if
 * the store is open around the clock, and a holiday closure also wins over 24 hours. Otherwise
 * "7:30 AM" and "9:00 PM" give "7:30 am - 9:00 pm".
 */
function getHoursText(day: StoreDayHours, isOpen24h: boolean): string {
  if (!day.open || !day.close || isClosedForHolidays(day, isOpen24h)) return CLOSED;
  if (isOpen24h || day.open24Hours || isOpenAllDay(day)) return 'Open 24 hours';
  return `${day.open.toLowerCase()} - ${day.close.toLowerCase()}`;
}

interface RowProps {
  name: string;
  day: StoreDayHours;
  isOpen24h: boolean;
  isToday: boolean;
}

function Row({ name, day, isOpen24h, isToday }: RowProps) {
  const text = getHoursText(day, isOpenDayAndNight(isOpen24h, day));
  // Takes effect on holidays alone; the hours of other days stay black, closed or not.
  const holidayColor = text === CLOSED ? colors.stateRed : colors.stateGreen;
  return (
    <View style={[styles.row, isToday && styles.today]}>
      <View>
        <Body bold={isToday}>{name}</Body>
        {day.isHoliday && <Caption>(Holiday Hours)</Caption>}
      </View>
      <Body bold={isToday} color={day.isHoliday ? holidayColor : colors.black} style={styles.hours}>
        {text}
      </Body>
    </View>
  );
}

interface StoreHoursProps {
  /**
   * While this is missing, the card shows one row, for today, with the text "Closed".
   */
  hours?: WeekHours;
  storeTemporaryClosed: boolean;
  isOpen24h: boolean;
  capitalizedTitle?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The store's hours for a week, with today at the top. */
export function StoreHours({
  hours,
  storeTemporaryClosed,
  isOpen24h,
  capitalizedTitle = true,
  style,
}: StoreHoursProps) {
  // The date may have changed while the app was away, and the highlighted first row depends on it.
  useRerenderOnReturn();
  const today = getTodayDay();
  // An object keeps a key where it was first inserted, even when a later spread replaces its
  // value. Naming today first therefore moves it to the top, and the real hours then overwrite the
  // empty ones. On a Tuesday, hours in the order Monday, Tuesday, Wednesday come out as Tuesday,
  // Monday, Wednesday.
  const days = Object.entries({ [today]: { open: '', close: '' }, ...hours });
  return (
    <KVPressableCard style={[styles.card, style]}>
      <Title role="heading" style={styles.title}>
        {capitalizedTitle ? 'STORE HOURS' : 'Store Hours'}
      </Title>
      {storeTemporaryClosed ? (
        <Body style={styles.closed}>Store is temporary closed</Body>
      ) : (
        days.map(([name, day]) => (
          <Row key={name} name={name} day={day} isOpen24h={isOpen24h} isToday={name === today} />
        ))
      )}
    </KVPressableCard>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, paddingTop: 16 },
  title: { marginBottom: 8, paddingHorizontal: 16 },
  closed: { paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    // Moves the hours below the day when the letters are large.
    flexWrap: 'wrap',
    columnGap: 12,
    minHeight: 36,
    paddingVertical: 6,
    paddingHorizontal: 16,
  },
  hours: { marginLeft: 'auto' },
  today: { backgroundColor: colors.gray1 },
});
