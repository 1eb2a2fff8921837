import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { dayjs } from '@/core/dayjs';
import { type DayField, dayFields, type StoreDayHours, type StoreRecord } from '../state/storeRecords';
import type { GeosearchResponse, HolidayHours, LocatorStore, SisterStore, StoreDetails } from './wire';

/** Same order as `dayFields`. */
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'] as const;
const normalizeTime = (time?: string) => time?.replace('Midnight', '12:00 am');

/** Some stores have no valid phone number. */
const normalizePhone = (phone = '') => (phone.length < 10 ? '' : phone);

/** Maps a store from the back end. `mapFetchStoresResponse` maps those from the store locator. */
export function mapToStoreTypeNew(details: StoreDetails, distance?: unknown): StoreRecord {
  const { storeFullHours } = details;
  if (!storeFullHours) {
    notifyAboutError(`storeFullHours is undefined for ${details.storeNumber}`, { ...details });
  }
  const week = dayFields.map((field, index) => {
    const { open, close } = storeFullHours?.[weekdays[index]!] ?? {};
    return [field, { open: normalizeTime(open), close: normalizeTime(close) }];
  });
  return {
    status: details.active,
    address: details.address1 ?? '',
    city: details.city ?? '',
    state: details.state ?? '',
    zipCode: details.zip ?? '',
    phone: normalizePhone(details.phoneNumber),
    storeNum: details.storeNumber,
    twentyFourHrStore: details.open24Hours,
    openCode: details.openedNow,
    latitude: details.latitude,
    longitude: details.longitude,
    ...(Object.fromEntries(week) as Record<DayField, StoreDayHours>),
    // A single day without a closing time is only a closed day.
    storeTemporaryClosed: !!storeFullHours && Object.values(storeFullHours).every((day) => !day?.close),
    miles: typeof distance === 'number' ? String(distance) : undefined,
    messageToDisplay: details.messageToDisplay,
    openedNow: details.openedNow,
  };
}

const MIDNIGHT = '12:00 am';
const closedDay: StoreDayHours = { open: '', close: '', open24Hours: false, isHoliday: false };

/** ("21", "00") becomes "9:00 pm". */
function formatTime(hour: string, minutes: string): string {
  const hours = Number(hour);
  return `${hours % 12 || 12}:${minutes} ${hours < 12 ? 'am' : 'pm'}`;
}

/** Finds the holiday on the next such weekday. Today counts, too. */
function findHoliday(weekday: number, holidays: readonly HolidayHours[] = []): HolidayHours | undefined {
  const today = dayjs();
  const date = today.add((7 + weekday - today.day()) % 7, 'day').format('YYYY-MM-DD');
  return holidays.find((holiday) => holiday.date === date && !holiday.isRegularHours);
}

/** A holiday with an empty text as its hours closes the store. A holiday without hours changes nothing. */
function mapDay(regularHours: string | undefined, holiday?: HolidayHours): StoreDayHours {
  if (holiday?.hours === '') return { open: '', close: '', isHoliday: true };
  const times = holiday?.hours ?? regularHours;
  if (!times || times === 'Closed') return closedDay;
  const [openHour = '', openMinutes = '', closeHour = '', closeMinutes = ''] = times.split(':');
  const open = formatTime(openHour, openMinutes);
  const close = formatTime(closeHour, closeMinutes);
  return { open, close, open24Hours: open === MIDNIGHT && close === MIDNIGHT, isHoliday: !!holiday?.hours };
}

/**
 * `text` has an entry such as "2:07:30:21:00" for each open day. The first digit is the weekday, from 1 for Sunday to
 * 7.
 */
const parseDays = (text: string) =>
  new Map(text.split(',').map((entry) => [Number(entry.slice(0, 1)) - 1, entry.slice(2)]));

function mapWeek({ hours, holidayHours }: LocatorStore): Partial<Record<DayField, StoreDayHours>> {
  if (!hours) return {};
  const days = parseDays(hours);
  return Object.fromEntries(
    dayFields.map((field, weekday) => [field, mapDay(days.get(weekday), findHoliday(weekday, holidayHours))]),
  );
}

const isAllDay = (times: string) => times.slice(0, 5) === times.slice(6);

export function mapFetchStoresResponse({
  locations = [],
  locationDistances = [],
}: GeosearchResponse): StoreRecord[] {
  return locations.map((store) => {
    const miles = locationDistances.find(({ id }) => id === store.id)?.distanceMiles;
    const isOpen = !store.closed?.isClosed;
    return {
      status: isOpen,
      address: store.address ?? '',
      city: store.city ?? '',
      state: store.state ?? '',
      zipCode: store.zip ?? '',
      phone: normalizePhone(store.phone),
      storeNum: store.id,
      twentyFourHrStore: !!store.hours && [...parseDays(store.hours).values()].every(isAllDay),
      openCode: isOpen,
      latitude: store.displayLat,
      longitude: store.displayLng,
      ...mapWeek(store),
      storeTemporaryClosed: !store.hours,
      miles: miles === undefined ? '' : String(Math.round(miles)),
    };
  });
}

/** Keeps only the stores that have the item in stock. */
export const mapFetchSisterStores = (stores: readonly SisterStore[]): StoreRecord[] =>
  stores
    .filter(({ availablityMessage }) => availablityMessage === 'AVAILABLE')
    .map(({ sisterStoreDetail, distance }) => mapToStoreTypeNew(sisterStoreDetail, distance));
