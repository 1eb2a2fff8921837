import type { Failure, Link, PageFields } from './eventData';

/** How the customer searched for a store: the typed text, or the label of the location. */
type StoreSearch =
  | { setStoreMethod: 'Type to Search'; searchMethod: string }
  | { setStoreMethod: 'Use My Location'; storeUsemyLocation: string };

export interface StoreEvents {
  set_store_completed: StoreSearch;
  Change_store_completed: StoreSearch;
  setStoreFailure: Failure & StoreSearch;
  /** A press on the banner of the weekly ad. Includes its own page fields. */
  circular_banner_click: PageFields & Link & { name?: string };
}
