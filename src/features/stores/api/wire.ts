type Weekday = 'Monday' | 'Tuesday' | 'Wednesday' | 'Thursday' | 'Friday' | 'Saturday' | 'Sunday';

/** A store from the back end. */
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
  latitude: number;
  longitude: number;
  /** A status text, computed in the store's time zone. */
  messageToDisplay?: string;
  storeFullHours?: Partial<Record<Weekday, { open?: string; close?: string }>>;
}

export interface HolidayHours {
  /** Such as "2027-03-05". */
  date: string;
  /** Such as "10:00:16:00". Empty when the store is closed. */
  hours?: string;
  isRegularHours: boolean;
}

/** A store from the store locator. */
export interface LocatorStore {
  /** The store number. */
  id: string;
  address?: string;
  city?: string;
  state?: string;
  zip?: string;
  phone?: string;
  closed?: { isClosed: boolean };
  displayLat: number;
  displayLng: number;
  hours?: string;
  holidayHours?: HolidayHours[];
}

export interface GeosearchResponse {
  locations?: LocatorStore[];
  locationDistances?: { id: string; distanceMiles?: number }[];
}

/** A nearby store, with the availability of the item there. */
export interface SisterStore {
  availablityMessage: string;
  sisterStoreDetail: StoreDetails;
  distance?: number;
}
