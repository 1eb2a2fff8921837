/*
 * Holds what the app knows about the customer: profile, address, rewards account, subscriptions,
 * segments and login state. An action passes through the reducer, which replaces or merges one
 * part and leaves the others as they are; the selectors then read the result under the `user` key.
 * The login state takes two flags, since `isLoggedIn` alone can't tell a guest from a customer
 * whose state hasn't been read. A reset clears both, so the visitor is unknown again until the
 * next login update.
 */
import {
  RESET_REDUX_STORE,
  SET_CMS_SEGMENT,
  SET_CUSTOMER_INFO,
  UPDATE_ADDRESS_INFO,
  UPDATE_CUSTOMER_INFO,
  UPDATE_CUSTOMER_SUBSCRIPTION_INFO,
  UPDATE_IS_LOGGED_IN,
  UPDATE_LOYALTY_ACCOUNT_INFO,
} from '@/core/constants';
import type { AddressInfo, CustomerInfo, LoyaltyAccountInfo, SubscriptionInfo } from './accountMappers';

export interface UserState {
  customerInfo: CustomerInfo;
  /** Null until it was read. Empty for a customer without a loyalty account. */
  loyaltyAccount: Partial<LoyaltyAccountInfo> | null;
  homeAddressInfo: AddressInfo;
  profileAdditionalInfo: SubscriptionInfo | null;
  isLoggedIn: boolean;
  /** False until `isLoggedIn` was set for the first time. */
  isKnown: boolean;
  /** The ids of the customer's segments. They decide which content Home shows. */
  cmsSegments: string[];
}

/**
 * Both the state before the first action and the result of a reset. The reset returns this very
 * object, so it must not be changed in place.
 */
export const initialState: UserState = {
  customerInfo: {
    firstName: '',
    profileId: '',
    rewardsId: null,
    userType: '3',
    dateOfBirth: null,
    email: null,
    gender: null,
    genderSelected: false,
    lastName: '',
    login: null,
    middleName: null,
    mobilePhoneNumber: null,
    phoneNumber: null,
    customerID: null,
    loyaltyAccountAlerts: null,
  },
  loyaltyAccount: null,
  homeAddressInfo: {
    address1: '',
    address2: '',
    city: '',
    country: '',
    firstName: '',
    lastName: '',
    middleName: '',
    phoneNumber: '',
    postalCode: '',
    state: '',
  },
  profileAdditionalInfo: null,
  isLoggedIn: false,
  isKnown: false,
  cmsSegments: [],
};

/** Part of the action, but not stored. */
interface OtherSubscriptions {
  receiveTSB?: boolean;
  receiveRecalls?: boolean;
}

export type UserAction =
  | { type: typeof SET_CUSTOMER_INFO; payload: CustomerInfo }
  | { type: typeof UPDATE_CUSTOMER_INFO; payload: Partial<CustomerInfo> }
  | { type: typeof UPDATE_LOYALTY_ACCOUNT_INFO; payload: Partial<LoyaltyAccountInfo> | null }
  | { type: typeof UPDATE_ADDRESS_INFO; payload: AddressInfo }
  | { type: typeof UPDATE_CUSTOMER_SUBSCRIPTION_INFO; payload: SubscriptionInfo & OtherSubscriptions }
  | { type: typeof UPDATE_IS_LOGGED_IN; payload: boolean }
  | { type: typeof SET_CMS_SEGMENT; payload: string[] }
  | { type: typeof RESET_REDUX_STORE; payload: null };

export const setCMSSegments = (segments: string[]) => ({ type: SET_CMS_SEGMENT, payload: segments }) as const;
/** Resets only the `user` slice. */
export const resetStoreToInitialValues = () => ({ type: RESET_REDUX_STORE, payload: null }) as const;

export function userReducer(state = initialState, action: UserAction): UserState {
  switch (action.type) {
    case SET_CUSTOMER_INFO:
      // Replaces the whole record, so the payload must be complete. The next case merges instead:
      // `{ firstName: 'Ann' }` changes the first name and keeps the profile id.
      return { ...state, customerInfo: action.payload };
    case UPDATE_CUSTOMER_INFO:
      return { ...state, customerInfo: { ...state.customerInfo, ...action.payload } };
    case UPDATE_LOYALTY_ACCOUNT_INFO:
      // Spreading null adds nothing. A null payload therefore turns a null account into `{}`,
      // which counts as read, and leaves a known account's fields alone.
      return { ...state, loyaltyAccount: { ...state.loyaltyAccount, ...action.payload } };
    case UPDATE_ADDRESS_INFO:
      return { ...state, homeAddressInfo: action.payload };
    case UPDATE_CUSTOMER_SUBSCRIPTION_INFO: {
      // The two fields are picked by name, as spreading the payload would also store `receiveTSB`
      // and `receiveRecalls`.
      const { receivePromoAndSpecialEvents, receivePromoPrint } = action.payload;
      return { ...state, profileAdditionalInfo: { receivePromoAndSpecialEvents, receivePromoPrint } };
    }
    case UPDATE_IS_LOGGED_IN:
      // Either payload makes the state known: false turns "unknown" into "guest".
      return { ...state, isLoggedIn: action.payload, isKnown: true };
    case SET_CMS_SEGMENT:
      return { ...state, cmsSegments: action.payload };
    case RESET_REDUX_STORE:
      return initialState;
    default:
      return state;
  }
}

interface Root {
  user: UserState;
}
/**
 * Also false before the login state has been read. Use `visitorSelector` where a guest must be
 * told from an unknown visitor.
 */
export const isUserLoggedSelector = (state: Root) => state.user.isLoggedIn;

export type Visitor = 'unknown' | 'guest' | 'signedIn';
/**
 * "unknown" until the login state has been read. Screens then show a loading state with the size of the final content,
 * not the content for guests.
 */
export const visitorSelector = ({ user }: Root): Visitor =>
  user.isLoggedIn ? 'signedIn' : user.isKnown ? 'guest' : 'unknown';

export const customerInfoSelector = (state: Root) => state.user.customerInfo;
export const customerAddressInfo = (state: Root) => state.user.homeAddressInfo;
export const loyaltyAccountSelector = (state: Root) => state.user.loyaltyAccount;
/**
 * The id is an empty string until a profile is stored. `||` turns that into null, which `??` would
 * not.
 */
export const profileIdSelector = (state: Root) => state.user.customerInfo.profileId || null;
export const cmsSegmentsSelector = (state: Root) => state.user.cmsSegments;
