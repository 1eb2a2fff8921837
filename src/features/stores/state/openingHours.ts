import { type DayField, dayFields, type StoreDayHours, type StoreRecord } from './storeRecords';

const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] as const;
export type Weekday = (typeof weekdays)[number];
export type WeekHours = Partial<Record<Weekday, StoreDayHours>>;

const MINUTES_A_DAY = 24 * 60;

export const getTodayDay = (): Weekday => weekdays[new Date().getDay()]!;

/** Converts "7:30 am" to minutes since midnight. NaN for any other text. */
function parseTime(text = ''): number {
  const [, hour, minutes, half] = /^(\d{1,2}):(\d{2}) ([ap]m)$/i.exec(text) ?? [];
  return ((Number(hour) % 12) + (half?.toLowerCase() === 'pm' ? 12 : 0)) * 60 + Number(minutes);
}

function getMinutesNow(): number {
  const now = new Date();
  return now.getHours() * 60 + now.getMinutes();
}

/** The back end writes a 24-hour day in one of these ways. */
export const isOpenAllDay = ({ open, close }: StoreDayHours) =>
  (open === '0:00 am' && close === '0:00 pm') || (open === '12:00 AM' && close === '11:59 PM');

/** A 24-hour store may still close on a holiday. */
export const isOpenDayAndNight = (isOpen24h: boolean, day: StoreDayHours) => isOpen24h && !day.isHoliday;

/** True if the store is closed all day: it has no hours, or the same time twice. */
export const isClosedForHolidays = (
  { open, close, open24Hours }: StoreDayHours,
  twentyFourHrStore?: boolean,
): boolean => !twentyFourHrStore && !open24Hours && open?.toLowerCase() === close?.toLowerCase();

/** Converts "07:30 am" to "7:30 am". */
const removeLeadingZero = (time?: string) => (time && /0\d:\w/.test(time) ? time.slice(1) : time);

/**
 * The hours to show, from Monday to Sunday. A permanently closed store may still have its old hours, which are left
 * out.
 */
export function formatHours(store: StoreRecord): WeekHours {
  const days = [1, 2, 3, 4, 5, 6, 0].map((weekday) => {
    const day = store.status ? store[dayFields[weekday]!] : undefined;
    const times = { open: removeLeadingZero(day?.open), close: removeLeadingZero(day?.close) };
    return [weekdays[weekday], { ...day, ...times }];
  });
  return Object.fromEntries(days) as WeekHours;
}

/** Rotates the list: the items after `index` come first. For weekdays, that is a week from tomorrow. */
export const splitDayNumbersArray = <Item>(list: readonly Item[], index: number): Item[] => [
  ...list.slice(index + 1),
  ...list.slice(0, index + 1),
];

/** After midnight, the hours of the previous day still apply if the store closes later than that. */
function findCurrentDay(store: StoreRecord): { day: StoreDayHours; minutes: number } {
  const weekday = new Date().getDay();
  const minutes = getMinutesNow();
  const lastNight = store[dayFields[(weekday + 6) % 7]!];
  const close = parseTime(lastNight?.close);
  const isStillOpen = close > 0 && close < parseTime(lastNight?.open) && minutes <= close;
  if (lastNight && isStillOpen) return { day: lastNight, minutes: minutes + MINUTES_A_DAY };
  return { day: store[dayFields[weekday]!] ?? {}, minutes };
}

function checkStoreOpenToday(minutes: number, day: StoreDayHours, twentyFourHrStore: boolean): boolean {
  if (isClosedForHolidays(day, twentyFourHrStore)) return false;
  if (isOpenAllDay(day) || day.close === '24 Hrs' || day.open === day.close) return true;
  const open = parseTime(day.open);
  const close = parseTime(day.close);
  return open <= minutes && minutes <= (close < open || close === 0 ? close + MINUTES_A_DAY : close);
}

/** Today's hours, and whether the store is open now. */
export function parseStoreOpeningHours(store: StoreRecord) {
  const { day, minutes } = findCurrentDay(store);
  const { open: openTime, close: closeTime } = day;
  const twentyFourHrStore = isOpenDayAndNight(store.twentyFourHrStore, day);
  return {
    isStoreOpenToday:
      (!!openTime && checkStoreOpenToday(minutes, day, twentyFourHrStore)) || twentyFourHrStore,
    isClosedForHolidays: isClosedForHolidays(day, twentyFourHrStore),
    is24H: closeTime === '24 Hrs' || twentyFourHrStore || isOpenAllDay(day),
    closeTime,
    openTime,
  };
}

const checkIsFutureDayOpen = (store: StoreRecord, field: DayField): boolean => {
  const day = store[field];
  if (!day) return false;
  const twentyFourHrStore = isOpenDayAndNight(store.twentyFourHrStore, day);
  if (isClosedForHolidays(day, twentyFourHrStore)) return false;
  return (!!day.open && !!day.close) || day.close === '24 Hrs' || twentyFourHrStore;
};

type NextOpenDay =
  | { futureOpenTime?: string; dayName: Weekday; isTomorrow: boolean; closedAllDays?: undefined }
  | { closedAllDays: true };

/** The next day on which the store opens. Today comes last, as the same weekday next week. */
export function findNextOpenDay(store: StoreRecord): NextOpenDay {
  const today = new Date().getDay();
  const nextDay = splitDayNumbersArray([0, 1, 2, 3, 4, 5, 6], today).find((weekday) =>
    checkIsFutureDayOpen(store, dayFields[weekday]!),
  );
  if (nextDay === undefined) return { closedAllDays: true };
  return {
    futureOpenTime: store[dayFields[nextDay]!]?.open,
    dayName: weekdays[nextDay]!,
    isTomorrow: nextDay === (today + 1) % 7,
  };
}

const checkIfStoreWillOpenToday = (openTime: string) => getMinutesNow() < parseTime(openTime);

const getHoursDisplay = (time = '') =>
  ['12:00 am', '00:00am'].includes(time) ? 'midnight' : time.toLowerCase();

export interface OpenStatus {
  bold: string;
  normal: string;
}

function describeNextOpening(store: StoreRecord): OpenStatus {
  const next = findNextOpenDay(store);
  if (next.closedAllDays) return { bold: 'Closed', normal: '' };
  const time = getHoursDisplay(next.futureOpenTime);
  if (!next.isTomorrow) return { bold: 'Closed', normal: `opens at ${time} on ${next.dayName}` };
  return { bold: 'Closed', normal: `opens at ${time}${time === 'midnight' ? '' : ' tomorrow'}` };
}

/** The status by the phone's clock: whether the store is open, and when it closes or opens. */
export function formatOpenHours(store: StoreRecord): OpenStatus {
  const today = parseStoreOpeningHours(store);
  const { openTime, closeTime } = today;
  if (!closeTime || !openTime) return { bold: 'Store is temporary closed', normal: '' };
  if (today.isClosedForHolidays) return { bold: 'Closed', normal: '' };
  if (today.is24H) return { bold: 'OPEN', normal: '24 hours' };
  if (today.isStoreOpenToday) {
    const time = closeTime === '00:00 am' ? 'midnight' : getHoursDisplay(closeTime);
    return { bold: 'OPEN', normal: `until ${time}` };
  }
  if (checkIfStoreWillOpenToday(openTime))
    return { bold: 'Closed', normal: `opens at ${getHoursDisplay(openTime)}` };
  return describeNextOpening(store);
}

/** Extracts the facts of a status text: open or closed, the time and the day. */
const getFacts = (line: string) =>
  (line.toLowerCase().match(/^open|temporar|\d+:\d{2} [ap]m|tomorrow|on \w+day/g) ?? []).sort().join();

export const isSameStatus = (first: string, second: string): boolean => getFacts(first) === getFacts(second);

/**
 * The status in the store's time zone if the back end has sent it, because the phone may be in another one. If it
 * differs from the phone's result, the text comes from the back end.
 */
export function getOpenStatus(store: StoreRecord): OpenStatus & { isOpen: boolean } {
  // A permanently closed store may still have its old hours.
  if (!store.status) return { bold: 'Closed', normal: '', isOpen: false };
  const { isStoreOpenToday } = parseStoreOpeningHours(store);
  const { openedNow: isOpen = isStoreOpenToday, messageToDisplay } = store;
  const status = formatOpenHours(store);
  if (!messageToDisplay || isSameStatus(`${status.bold} ${status.normal}`, messageToDisplay))
    return { ...status, isOpen };
  const details = messageToDisplay.replace(/^(open|closed)\b\W*/i, '').replace(/^Opens/, 'opens');
  return { bold: isOpen ? 'OPEN' : 'Closed', normal: details, isOpen };
}
