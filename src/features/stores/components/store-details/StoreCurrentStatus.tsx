import type { StyleProp, TextStyle } from 'react-native';
import { Caption, MAX_FONT_SCALE } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { formatHours, getTodayDay, isClosedForHolidays, isWholeDay, saySame } from '../../state/openingHours';
import type { StoreRecord } from '../../state/storeRecords';
import { getPreferredStore } from '../../state/storesSlice';

const formatMidnightHour = (time = '') => (/^0{1,2}:00/.test(time) ? 'midnight' : time);

function describeToday(store: StoreRecord): string {
  if (store.storeTemporaryClosed) return 'Store is temporary Closed';
  const day = formatHours(store)[getTodayDay()] ?? {};
  if (isClosedForHolidays(day, store.twentyFourHrStore)) return 'Closed';
  if (store.twentyFourHrStore || isWholeDay(day)) return 'Open 24 Hours';
  // The back end's own answer, by the store's clock.
  if (store.openCode) return `Open until ${formatMidnightHour(day.close)}`;
  return day.open ? `Closed - opens at ${formatMidnightHour(day.open)}` : 'Closed';
}

/** Today's hours may be over, or not have begun at the store: then its own status line holds. */
export function formatStatus(store: StoreRecord): string {
  const today = describeToday(store);
  const { messageToDisplay } = store;
  return !messageToDisplay || saySame(today, messageToDisplay) ? today : messageToDisplay;
}

/** Whether the customer's store is open. */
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
