type Weekday = 'Monday' | 'Tuesday' | 'Wednesday' | 'Thursday' | 'Friday' | 'Saturday' | 'Sunday';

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
  latitude: number;
  longitude: number;
  /** The store's own status line. */
  messageToDisplay?: string;
  storeFullHours?: Partial<Record<Weekday, { open?: string; close?: string }>>;
}

export interface HolidayHours {
  /** As "2027-03-05". */
  date: string;
  /** "10:00:16:00"; empty when the store is closed. */
  hours?: string;
  isRegularHours: boolean;
}

/** A store as the store locator describes it. */
export interface LocatorStore {
  /** The store's number. */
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

/** Another store, and whether it has the item. */
export interface SisterStore {
  availablityMessage: string;
  sisterStoreDetail: StoreDetails;
  distance?: number;
}
