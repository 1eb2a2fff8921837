/*
 * Keeps the preferred store in the Redux state and reads single values from it.
 * `updatePreferredStore` maps the back end's details to a `StoreRecord` before the dispatch, so
 * the reducer only has to store the payload. Both handled actions replace the whole slice and set
 * `isSettled`.
 */
import { mapToStoreTypeNew } from '../api/storeMappers';
import type { StoreDetails } from '../api/wire';
import type { StoreRecord } from './storeRecords';

export interface StoresState {
  /** The customer sees the prices, stock and pickup options of this store. */
  preferredStore: StoreRecord | null;
  /** Set once it is known whether the customer has a store. */
  isSettled?: true;
}

/**
 * Null means "not known yet" here, because `isSettled` is missing. After `CLEAR_STORE` the same
 * null means that the customer has no store.
 */
export const initialState: StoresState = { preferredStore: null };

export const SET_PREFERRED_STORE = 'trelapp/stores/SET_PREFERRED_STORE';
export const CLEAR_STORE = 'trelapp/stores/CLEAR_STORE';
export const SEARCH_STORES = 'trelapp/stores/SEARCH_STORES';
export const SHOW_YOUR_STORE = 'trelapp/stores/SHOW_YOUR_STORE';

export const updatePreferredStore = (details: StoreDetails) =>
  ({ type: SET_PREFERRED_STORE, payload: mapToStoreTypeNew(details) }) as const;
export const clearStores = () => ({ type: CLEAR_STORE, payload: null }) as const;

type StoresAction = ReturnType<typeof updatePreferredStore> | { type: typeof CLEAR_STORE };

export function storesReducer(state = initialState, action: StoresAction): StoresState {
  switch (action.type) {
    case SET_PREFERRED_STORE:
      return { preferredStore: action.payload, isSettled: true };
    case CLEAR_STORE:
      return { preferredStore: null, isSettled: true };
    default:
      return state;
  }
}

interface Root {
  stores: StoresState;
}
export const getPreferredStore = (state: Root) => state.stores.preferredStore;
export const isStoreSettled = (state: Root) => !!state.stores.isSettled;
/**
 * The empty text never equals a real store number, so the comparison in `setStore` fails if there
 * is no store.
 */
export const getStoreId = (state: Root) => state.stores.preferredStore?.storeNum || '';
export const getStorePhone = (state: Root) => state.stores.preferredStore?.phone || '';
export const getAddress = (state: Root) => state.stores.preferredStore?.address || '';
/**
 * Goes by the address, not by the store number: a preferred store with an empty address counts as
 * not chosen.
 */
export const isStoreChosen = (state: Root) => getAddress(state) !== '';
/** The US state in the store's address, not the state of the Redux store. */
export const getState = (state: Root) => state.stores.preferredStore?.state || '';
