import type { Failure, Link, PageFields } from './eventData';

/** How the customer looked for a store, with what was typed or the label of the place. */
type StoreSearch =
  | { setStoreMethod: 'Type to Search'; searchMethod: string }
  | { setStoreMethod: 'Use My Location'; storeUsemyLocation: string };

export interface StoreEvents {
  set_store_completed: StoreSearch;
  Change_store_completed: StoreSearch;
  setStoreFailure: Failure & StoreSearch;
  /** The weekly ad; the event names its page itself. */
  circular_banner_click: PageFields & Link & { name?: string };
}
