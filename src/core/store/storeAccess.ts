import type { AppDispatch, RootState } from './store';

interface AppStore {
  getState: () => RootState;
  dispatch: AppDispatch;
}

let store: AppStore | undefined;

/** Called by the store. Code outside components can then use the state without importing all slices. */
export const provideStore = (created: AppStore) => {
  store = created;
};

function getStore(): AppStore {
  if (!store) throw new Error('There is no store yet. Import @/core/store/store first.');
  return store;
}

/** Components use `useAppSelector` instead. */
export const getState = () => getStore().getState();
/** Components use `useAppDispatch` instead. */
export const dispatch: AppDispatch = (action: Parameters<AppDispatch>[0]) => getStore().dispatch(action);
