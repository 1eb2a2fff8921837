import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';

const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'] as const;
type Weekday = (typeof WEEKDAYS)[number];

/** A store as the back end describes it. */
export interface StoreDetails {
  storeNumber: string;
  address1?: string;
  city?: string;
  state?: string;
  zip?: string;
  phoneNumber?: string;
  active: boolean;
  open24Hours: boolean;
  openedNow: boolean;
  latitude: number | string;
  longitude: number | string;
  /** The store's own status line. */
  messageToDisplay?: string;
  storeFullHours?: Partial<Record<Weekday, { open?: string; close?: string }>>;
}

/** Sunday first, as JavaScript counts the days of a week. */
export const dayFields = [
  'hoursSun',
  'hoursMon',
  'hoursTue',
  'hoursWed',
  'hoursThu',
  'hoursFri',
  'hoursSat',
] as const;
export type DayField = (typeof dayFields)[number];

export interface StoreDayHours {
  /** Empty or absent on a closed day, like `close`. */
  open?: string;
  close?: string;
  /** These two come from the store locator only. */
  open24Hours?: boolean;
  isHoliday?: boolean;
}

/** A store as the app uses it, whoever told of it: the back end or the store locator. */
export interface StoreRecord extends Partial<Record<DayField, StoreDayHours>> {
  status: boolean;
  address: string;
  city: string;
  state: string;
  zipCode: string;
  phone: string;
  storeNum: string;
  twentyFourHrStore: boolean;
  openCode: boolean;
  latitude: number | string;
  longitude: number | string;
  /** Without any opening hours. */
  storeTemporaryClosed: boolean;
  /** How far away it is. */
  miles?: string;
  messageToDisplay?: string;
  openedNow?: boolean;
}

/** The product for which a store is looked for. */
export interface ProductInfo {
  name?: string;
  id?: string;
  imageUrl?: string;
  skuNumber?: string;
  partNumber?: string;
}

const writeTime = (time?: string) => time?.replace('Midnight', '12:00 am');

export function mapToStoreTypeNew(details: StoreDetails, distance?: unknown): StoreRecord {
  const { storeFullHours } = details;
  if (!storeFullHours) {
    notifyAboutError(`storeFullHours is undefined for ${details.storeNumber}`, { ...details });
  }
  const [hoursMon, hoursTue, hoursWed, hoursThu, hoursFri, hoursSat, hoursSun] = WEEKDAYS.map((day) => ({
    open: writeTime(storeFullHours?.[day]?.open),
    close: writeTime(storeFullHours?.[day]?.close),
  }));
  return {
    status: details.active,
    address: details.address1 ?? '',
    city: details.city ?? '',
    state: details.state ?? '',
    zipCode: details.zip ?? '',
    phone: details.phoneNumber ?? '',
    storeNum: details.storeNumber,
    twentyFourHrStore: details.open24Hours,
    openCode: details.openedNow,
    latitude: details.latitude,
    longitude: details.longitude,
    hoursMon,
    hoursTue,
    hoursWed,
    hoursThu,
    hoursFri,
    hoursSat,
    hoursSun,
    // One day without a close time is only a day of rest.
    storeTemporaryClosed: !!storeFullHours && Object.values(storeFullHours).every((day) => !day?.close),
    miles: typeof distance === 'number' ? String(distance) : undefined,
    messageToDisplay: details.messageToDisplay,
    openedNow: details.openedNow,
  };
}
