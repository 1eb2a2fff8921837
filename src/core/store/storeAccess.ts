import type { AppDispatch, RootState } from './store';

interface AppStore {
  getState: () => RootState;
  dispatch: AppDispatch;
}

let store: AppStore | undefined;

/** Called by the store. Code outside components can then use the state without importing all slices. */
export const provideStore = (made: AppStore) => {
  store = made;
};

function theStore(): AppStore {
  if (!store) throw new Error('The store is not made yet. Import @/core/store/store first.');
  return store;
}

/** Components use `useAppSelector` instead. */
export const getState = () => theStore().getState();
/** Components use `useAppDispatch` instead. */
export const dispatch: AppDispatch = (action: Parameters<AppDispatch>[0]) => theStore().dispatch(action);
