import type { AppDispatch, RootState } from './store';

interface AppStore {
  getState: () => RootState;
  dispatch: AppDispatch;
}

let store: AppStore | undefined;

/** Called by the store once it is made. Code that needs the state outside components then imports no slice with it. */
export const provideStore = (made: AppStore) => {
  store = made;
};

function theStore(): AppStore {
  if (!store) throw new Error('The store is not made yet. Import @/core/store/store first.');
  return store;
}

/** The state of this moment. Components use `useAppSelector`. */
export const getState = () => theStore().getState();
/** Components use `useAppDispatch`. */
export const dispatch: AppDispatch = (action: Parameters<AppDispatch>[0]) => theStore().dispatch(action);
