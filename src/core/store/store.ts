/*
 * Builds the app's Redux store from the slice reducers and gives it thunk support. Of the slices,
 * only `dummy` is wrapped here to be stored and restored. Loading the module does everything in
 * order: it creates the store, starts to restore the stored slice, then hands the store to
 * `storeAccess`, whose `getState` and `dispatch` throw until then. `storeAccess` imports only
 * types from here, so it doesn't load this module at run time.
 */
import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type ActionFromReducersMapObject,
  type Reducer,
  type StateFromReducersMapObject,
  type Store,
} from 'redux';
import { persistReducer, persistStore } from 'redux-persist';
import { thunk, type ThunkAction, type ThunkDispatch, type ThunkMiddleware } from 'redux-thunk';
import { globalConfigReducer } from '@/core/configuration/globalConfig';
import { monetateFlagsReducer } from '@/core/configuration/monetateFlags';
import { userReducer } from '@/core/session/userSlice';
import { cartReducer } from '@/features/cart/state/cartSlice';
import { saveForLaterReducer } from '@/features/cart/state/saveForLaterSlice';
import { filterAnalyticsReducer } from '@/features/catalogue/state/filterAnalyticsSlice';
import { productListReducer } from '@/features/catalogue/state/productListSlice';
import { shopCategoriesReducer } from '@/features/catalogue/state/shopCategoriesSlice';
import { vehiclesReducer } from '@/features/garage/state/vehiclesSlice';
import { loyaltyBenefitsReducer } from '@/features/rewards/state/loyaltyBenefitsSlice';
import { storesReducer } from '@/features/stores/state/storesSlice';
import { createKeyValueStore } from '@/platform/key-value-store';
import { appReducer } from './appSlice';
import { dummyReducer } from './dummySlice';
import { errorsReducer } from './errors';
import { loadingReducer } from './loading';
import { provideStore } from './storeAccess';

const persisted = createKeyValueStore('persisted-state');

export const dummyPersistConfig = {
  key: 'dummy',
  storage: {
    // redux-persist calls `then` on what the storage returns, so `async` wraps the immediate
    // results in promises.
    getItem: async (key: string) => persisted.getString(key),
    setItem: async (key: string, value: string) => persisted.set(key, value),
    removeItem: async (key: string) => persisted.remove(key),
  },
  timeout: 0, // not needed, as this storage is synchronous
};

// Every action goes through the reducers in this order.
const reducers = {
  dummy: persistReducer(dummyPersistConfig, dummyReducer),
  shopCategories: shopCategoriesReducer,
  monetateFlags: monetateFlagsReducer,
  productList: productListReducer,
  filterAnalytics: filterAnalyticsReducer,
  user: userReducer,
  loading: loadingReducer,
  errors: errorsReducer,
  stores: storesReducer,
  vehicles: vehiclesReducer,
  cart: cartReducer,
  app: appReducer,
  globalConfig: globalConfigReducer,
  loyaltyBenefits: loyaltyBenefitsReducer,
  saveForLater: saveForLaterReducer,
};

/**
 * Derived from the map above, so a new slice there extends the state and the allowed actions
 * without further changes.
 */
export type RootState = StateFromReducersMapObject<typeof reducers>;
/** All actions that can be dispatched. */
export type AppAction = ActionFromReducersMapObject<typeof reducers>;
/**
 * Takes a plain action or a thunk. For a thunk, `dispatch` returns what the thunk returns, such as
 * a promise to wait for.
 */
export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, AppAction>;

// The libraries' types would accept any action. The casts keep `AppAction`.
const reducer = combineReducers(reducers) as unknown as Reducer<RootState, AppAction>;
export const store = createStore(reducer, applyMiddleware(thunk as ThunkMiddleware<RootState, AppAction>));
/**
 * Restoring starts here but ends later, as the storage answers through promises. Until then,
 * `dummy` has its initial value.
 */
export const persistor = persistStore(store as unknown as Store);

provideStore(store);
