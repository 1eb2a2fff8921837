// Defaults for missing values of the server's global configuration. Most are the lowest app version with a feature.

export const MIN_ANDROID_VERSION_NUMBER = '3.2.0';
export const MIN_IOS_VERSION_NUMBER = '3.2.0';
export const QUICK_ADDS_DEFAULT_MIN_VERSION = '23.4';
export const CTJ_DEFAULT_MIN_VERSION = '23.8';
export const RATING_BUTTON_DEFAULT_MIN_VERSION = '23.8';
export const VISUAL_CATEGORIES_DEFAULT_MIN_VERSION = '23.9';
export const SEARCH_PRODUCTS_DEFAULT_MIN_VERSION = '23.9';
export const PAYPAL_DEFAULT_MIN_VERSION = '23.9';
export const WARRANTY_LOOKUP_MIN_VERSION = '23.10';
export const SAVE_FOR_LATER_MIN_VERSION = '24.1';
export const OPTIMIZED_CART_ITEM_DELETE_MIN_VERSION = '24.3';
export const SEPARATE_SKU_DETAILS_MIN_VERSION = '24.4';
export const NEW_BARCODE_ORDER_ID_MIN_VERSION = '24.6';
export const SMS_LOGIN_FLOW_VERSION = '24.7';
export const STANDALONE_VERSION_DEFAULT = '24.9';
export const NEW_ORDER_HISTORY_DEFAULT = '25.1';
export const BRAINTREE_PAYPAL_VERSION_DEFAULT = '25.2';

export const GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES = 30;
export const SAVE_FOR_LATER_MAX_QUANTITY = 50;
export const KVR_PILOT_CHANGE_ALERT_TYPE_DEFAULT = '60';

/** The rating prompt appears at the next launch after this number. */
export const APP_LAUNCHED_COUNT_FOR_RATE = 10;
