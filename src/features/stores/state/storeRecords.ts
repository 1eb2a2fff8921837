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
  latitude: number;
  longitude: number;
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
