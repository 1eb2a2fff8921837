/** Starts with Sunday, like `Date.getDay()`. */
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
  /** Empty or missing on a closed day, like `close`. */
  open?: string;
  close?: string;
  /** Only the store locator sends `open24Hours` and `isHoliday`. */
  open24Hours?: boolean;
  isHoliday?: boolean;
}

/** A store from the back end or from the store locator. */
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
  latitude: number;
  longitude: number;
  /** The store has no opening hours at all. */
  storeTemporaryClosed: boolean;
  /** The distance in miles. */
  miles?: string;
  messageToDisplay?: string;
  openedNow?: boolean;
}

/** The product to find in nearby stores. */
export interface ProductInfo {
  name?: string;
  id?: string;
  imageUrl?: string;
  skuNumber?: string;
  partNumber?: string;
}
