import type { StyleProp, TextStyle } from 'react-native';
import { Caption, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import {
  formatHours,
  getTodayDay,
  isClosedForHolidays,
  isOpenAllDay,
  isSameStatus,
} from '../../state/openingHours';
import type { StoreRecord } from '../../state/storeRecords';
import { getPreferredStore } from '../../state/storesSlice';

const formatMidnightHour = (time = '') => (/^0{1,2}:00/.test(time) ? 'midnight' : time);

function describeToday(store: StoreRecord): string {
  if (store.storeTemporaryClosed) return 'Store is temporary Closed';
  const day = formatHours(store)[getTodayDay()] ?? {};
  if (isClosedForHolidays(day, store.twentyFourHrStore)) return 'Closed';
  if (store.twentyFourHrStore || isOpenAllDay(day)) return 'Open 24 Hours';
  // `openCode` comes from the back end, which knows the store's time zone.
  if (store.openCode) return `Open until ${formatMidnightHour(day.close)}`;
  return day.open ? `Closed - opens at ${formatMidnightHour(day.open)}` : 'Closed';
}

/**
 * Prefers the back end's status text when it differs: by the store's clock, today's hours may be over or not have
 * begun.
 */
export function formatStatus(store: StoreRecord): string {
  const today = describeToday(store);
  const { messageToDisplay } = store;
  return !messageToDisplay || isSameStatus(today, messageToDisplay) ? today : messageToDisplay;
}

/** The current status of the preferred store. */
export function StoreCurrentStatus({ style }: { style?: StyleProp<TextStyle> }) {
  const store = useAppSelector(getPreferredStore);
  if (!store) return null;
  const text = formatStatus(store);
  return (
    <Caption
      testID="store-status-text"
      aria-label={text}
      numberOfLines={1}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={style}
    >
      {text}
    </Caption>
  );
}
