/*
 * Turns a stored store into the form that replies use, with its opening state at a given moment
 * and its hours for the week ahead. All times are compared as "HH:MM" texts in the store's own
 * time zone, which works because the hour has two digits. The opening state first rules out a
 * store that has closed for good, then looks for hours that cover this moment, and only then for
 * the next opening.
 */
import { addDays, toLocalTime } from '../world/days';
import { hoursOn } from '../world/holidays';
import type { OpeningHours, Store } from '../world/types';

/**
 * Sunday comes first because getUTCDay returns 0 for it, and the position in this list is used as
 * the weekday number.
 */
const days = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] as const;

/** Writes "21:00" as "9:00 pm". */
const clockText = (time: string) => {
  const [hour, minutes] = time.split(':');
  // The remainder is 0 at midnight and noon, so 12 replaces it: "00:30" gives "12:30 am" and
  // "12:00" gives "12:00 pm". A closing time of "24:00" gives "12:00 am", since 24 % 24 is 0.
  return `${Number(hour) % 12 || 12}:${minutes} ${Number(hour) % 24 < 12 ? 'am' : 'pm'}`;
};

/**
 * Hours from 18:00 to 02:00 end the next day. A close of "24:00" sorts after any opening time, so
 * it still belongs to the same day.
 */
const endsNextDay = ({ open, close }: OpeningHours) => close < open;
const isAllDay = ({ open, close }: OpeningHours) => open === '00:00' && close === '24:00';

/** The current opening hours, if the store is open now. */
const currentHours = (store: Store, now: Date): OpeningHours | undefined => {
  const { day, time } = toLocalTime(now, store.timeZone);
  const lastNight = hoursOn(store, addDays(day, -1));
  // Yesterday's hours come first: at 01:00, a store open from 18:00 to 02:00 is still in last
  // night's hours, although today's haven't begun.
  if (lastNight && endsNextDay(lastNight) && time < lastNight.close) return lastNight;
  const today = hoursOn(store, day);
  // The closing time itself counts as closed. Hours that run past midnight have no end today, so
  // the opening time alone decides.
  return today && time >= today.open && (endsNextDay(today) || time < today.close) ? today : undefined;
};

const nextOpening = (store: Store, now: Date) => {
  const { day, time } = toLocalTime(now, store.timeZone);
  const today = hoursOn(store, day);
  if (today && time < today.open) return `Closed - opens at ${clockText(today.open)}`;
  // Today's opening has passed or doesn't exist by now, so the search starts tomorrow. It ends
  // after a week, which reaches the same weekday again.
  const ahead = [1, 2, 3, 4, 5, 6, 7].find((count) => hoursOn(store, addDays(day, count)));
  if (!ahead) return 'Temporarily closed';
  const next = addDays(day, ahead);
  const when = ahead === 1 ? 'tomorrow' : `on ${days[new Date(next).getUTCDay()]}`;
  return `Closed - opens at ${clockText(hoursOn(store, next)!.open)} ${when}`;
};

/** Whether a store is open, and the text for it. */
const openingState = (store: Store, now: Date) => {
  if (store.isClosed) return { openedNow: false, messageToDisplay: 'Permanently closed' };
  const current = currentHours(store, now);
  if (!current) return { openedNow: false, messageToDisplay: nextOpening(store, now) };
  const openText = isAllDay(current) ? 'Open 24 hours' : `Open until ${clockText(current.close)}`;
  return { openedNow: true, messageToDisplay: openText };
};

/** A store, as in all replies of the retailer's services. */
export const storeDetails = (store: Store, now: Date) => {
  // Whatever isn't taken out here goes into the reply, so a new field of Store is sent as well
  // unless it is added to this list.
  const { timeZone, hours, isClosed, ...address } = store;
  const { day } = toLocalTime(now, timeZone);
  // A date without a time is read as midnight UTC, so the UTC weekday is right in whatever zone
  // the server runs.
  const weekday = new Date(day).getUTCDay();
  return {
    ...address,
    active: !isClosed,
    open24Hours: hours.every((today) => today && isAllDay(today)),
    ...openingState(store, now),
    storeFullHours: Object.fromEntries(
      days.map((name, index) => {
        // The next such weekday. It may be a holiday.
        const next = hoursOn(store, addDays(day, (7 + index - weekday) % 7));
        return [name, { open: next ? clockText(next.open) : '', close: next ? clockText(next.close) : '' }];
      }),
    ),
  };
};
