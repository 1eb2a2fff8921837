// Action types that several modules use. All others are in the file of their slice.

export const START_LOADING = 'trelapp/loading/START_LOADING';
export const STOP_LOADING = 'trelapp/loading/STOP_LOADING';

export const SET_CUSTOMER_INFO = 'trelapp/user/SET_CUSTOMER_INFO';
export const UPDATE_CUSTOMER_INFO = 'trelapp/user/UPDATE_CUSTOMER_INFO';
export const UPDATE_LOYALTY_ACCOUNT_INFO = 'trelapp/user/UPDATE_LOYALTY_ACCOUNT_INFO';
export const UPDATE_CUSTOMER_SUBSCRIPTION_INFO = 'trelapp/user/UPDATE_CUSTOMER_SUBSCRIPTION_INFO';
export const UPDATE_ADDRESS_INFO = 'trelapp/user/UPDATE_ADDRESS_INFO';
export const UPDATE_IS_LOGGED_IN = 'trelapp/user/UPDATE_IS_LOGGED_IN';
export const SET_CMS_SEGMENT = 'trelapp/user/SET_CMS_SEGMENT';
/** Resets the `user` slice, not the whole store. */
export const RESET_REDUX_STORE = 'trelapp/user/RESET_REDUX_STORE';

/** Both an action type and the id of a screen error. */
export const FETCH_SHOP_CATEGORIES = 'trelapp/shopCategories/FETCH_SHOP_CATEGORIES';

/** Ids of screen errors. */
export const FETCH_HOME_SCREEN_DEALS = 'trelapp/deals/FETCH_DEALS';
export const GET_PROFILE = 'trelapp/user/GET_PROFILE';
export const CART_ERROR = 'trelapp/errors/CART';
export const SAVED_LIST_ERROR = 'trelapp/errors/SAVED_LIST';
export const YMME_ERROR_DATA_FETCH = 'trelapp/errors/YMME_FETCH_DATA';
export const YMME_ERROR_SAVE_VEHICLE = 'trelapp/errors/YMME_SAVE_VEHICLE';

/** Names of analytics events. */
export const AKAMAI_BOT_DENY_REQUEST = 'trelapp/request/AKAMAI_BOT_DENY_REQUEST';
/** Only for app analytics. Fields: name, status ("started", "successful" or "failure") and response. */
export const ANALYTICS_NAME_SERVICE_CALL_EVENT = 'Service Call Event';
