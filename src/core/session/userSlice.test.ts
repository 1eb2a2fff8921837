/*
 * Runs the reducer and a selector as plain functions, without a store, each time from the initial
 * state or a copy of it. The cases cover merging, dropping fields, the reset and the missing id.
 */
import {
  SET_CMS_SEGMENT,
  UPDATE_CUSTOMER_SUBSCRIPTION_INFO,
  UPDATE_IS_LOGGED_IN,
  UPDATE_LOYALTY_ACCOUNT_INFO,
} from '@/core/constants';
import { mapNewLoyaltyAccountInfo } from './accountMappers';
import {
  initialState,
  profileIdSelector,
  resetStoreToInitialValues,
  userReducer,
  type UserAction,
} from './userSlice';

const account = mapNewLoyaltyAccountInfo({ loyaltyCardNumber: '42' });

test('null as loyalty account keeps the known one, or gives an empty one', () => {
  const none = { type: UPDATE_LOYALTY_ACCOUNT_INFO, payload: null } as const;
  // The initial account is null, so merging null into it gives an empty object instead of leaving
  // null.
  expect(userReducer(initialState, none).loyaltyAccount).toEqual({});
  expect(userReducer({ ...initialState, loyaltyAccount: account }, none).loyaltyAccount).toEqual(account);
});

test('only the subscriptions that the app uses are stored', () => {
  const payload = { receivePromoAndSpecialEvents: true, receivePromoPrint: false, receiveTSB: true };
  const state = userReducer(initialState, { type: UPDATE_CUSTOMER_SUBSCRIPTION_INFO, payload });
  expect(state.profileAdditionalInfo).toEqual({
    receivePromoAndSpecialEvents: true,
    receivePromoPrint: false,
  });
});

test('the reset clears the customer and their segments', () => {
  const actions: UserAction[] = [
    { type: UPDATE_IS_LOGGED_IN, payload: true },
    { type: SET_CMS_SEGMENT, payload: ['rewards'] },
  ];
  // Folds the actions in order, each on the state that the former one left, so both changes are
  // there before the reset.
  const signedIn = actions.reduce(userReducer, initialState);
  expect(userReducer(signedIn, resetStoreToInitialValues())).toEqual(initialState);
});

test('a guest has no profile id', () => {
  expect(profileIdSelector({ user: initialState })).toBeNull();
});
