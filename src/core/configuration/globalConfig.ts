/*
 * Turns the server's configuration, a flat object of texts, into typed feature flags and keeps
 * them in the `globalConfig` part of the store. A table pairs each field with a function that
 * reads it from the reply, and the type of the flags is derived from that table. The reducer
 * merges payloads with all fields or just a few, so a full reply, the cached flags and the
 * fallback after a failure can share one action. Selectors made by one helper read single fields.
 * A new flag needs an entry in the table and, if other code reads it, a selector.
 */
import { compare, validate } from 'compare-versions';
import {
  BRAINTREE_PAYPAL_VERSION_DEFAULT,
  CTJ_DEFAULT_MIN_VERSION,
  GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES,
  KVR_PILOT_CHANGE_ALERT_TYPE_DEFAULT,
  MIN_ANDROID_VERSION_NUMBER,
  MIN_IOS_VERSION_NUMBER,
  NEW_BARCODE_ORDER_ID_MIN_VERSION,
  NEW_ORDER_HISTORY_DEFAULT,
  OPTIMIZED_CART_ITEM_DELETE_MIN_VERSION,
  PAYPAL_DEFAULT_MIN_VERSION,
  QUICK_ADDS_DEFAULT_MIN_VERSION,
  RATING_BUTTON_DEFAULT_MIN_VERSION,
  SAVE_FOR_LATER_MAX_QUANTITY,
  SAVE_FOR_LATER_MIN_VERSION,
  SEARCH_PRODUCTS_DEFAULT_MIN_VERSION,
  SEPARATE_SKU_DETAILS_MIN_VERSION,
  SMS_LOGIN_FLOW_VERSION,
  STANDALONE_VERSION_DEFAULT,
  VISUAL_CATEGORIES_DEFAULT_MIN_VERSION,
  WARRANTY_LOOKUP_MIN_VERSION,
} from '@/core/constants';
import { getAppVersion } from '@/core/environment/appVersion';
import { FulfillmentMethod, OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';

/** Keys in upper case, with texts as values. */
export type GlobalConfigReply = Partial<Record<string, string>>;

/** Whether the app has at least this version. Texts such as "false" aren't versions and switch a feature off. */
export const validateAndCompare = (version = '') =>
  validate(version) && compare(getAppVersion(), version, '>=');

/**
 * Reads a feature that is on from a certain app version. A missing or empty text gives way to the
 * default version, and without a default the feature is off. The text "false" isn't empty, so it
 * also switches off a feature that has a default. With app version 25.3.0, "25.3" gives true and
 * "25.10" gives false.
 */
const minVersion = (key: string, defaultVersion?: string) => (reply: GlobalConfigReply) =>
  validateAndCompare(reply[key] || defaultVersion);

/**
 * Only the exact text "true" switches it on. A missing key, "TRUE" or "1" gives false, never
 * undefined.
 */
const flag = (key: string) => (reply: GlobalConfigReply) => reply[key] === 'true';

/**
 * Uses `||` and not `??`, so an empty text from the server also gives the default.
 */
const text = (key: string, defaultText: string) => (reply: GlobalConfigReply) => reply[key] || defaultText;

/**
 * Reads a number and falls back only if the text doesn't start with one. A server value of "0"
 * stays 0, which a test with `||` would replace by the default.
 */
const wholeNumber = (key: string, defaultNumber: number) => (reply: GlobalConfigReply) => {
  // `parseInt` ignores what follows the digits: "45 min" gives 45 and "12.9" gives 12. A missing
  // key becomes an empty text and so NaN.
  const number = Number.parseInt(reply[key] ?? '', 10);
  return Number.isNaN(number) ? defaultNumber : number;
};

/**
 * Translates the server's code into the app's own number: "BOPUS" gives 108 and "STH" gives 101.
 * The comparison is exact, so "bopus" or an unknown code gives undefined, and callers must handle
 * that.
 */
function defaultFulfillment({ DEFAULT_FULFILLMENT_OPTION: option }: GlobalConfigReply) {
  if (option === OrderCategory.BUY_ONLINE_PICK_UP_IN_STORE) return FulfillmentMethod.STOREORDER;
  if (option === OrderCategory.SHIP_TO_HOME) return FulfillmentMethod.ONLINEORDER;
  return undefined;
}

/** How each field is read from the server's reply. */
const fields = {
  customerLookupEnabled: flag('CUSTOMER_LOOKUP_V1_API_ENABLED_APP'),
  cartBenefitsEnabled: flag('REWARDS_ELIGIBILITY_V2_APP_API_ENABLED'),
  defaultFulfillmentOption: defaultFulfillment,
  applepayEnabled: minVersion('MIN_APPLE_PAY_VERSION'),
  applepayTestFlightEnabled: flag('APPLEPAY_TESTFLIGHT_ENABLED'),
  applepayAmexEnabled: minVersion('APPLE_PAY_AMEX_ENABLED_VERSION'),
  googlepayEnabled: minVersion('MIN_GOOGLE_PAY_VERSION'),
  googlepaySDDEnabled: minVersion('MIN_GOOGLE_PAY_SDD_VERSION'),
  paypalEnabled: minVersion('MIN_PAYPAL_ANDROID_VERSION', PAYPAL_DEFAULT_MIN_VERSION),
  // Has no default. A reply without this key maps to an explicit undefined, which replaces an
  // earlier address when the reducer merges it.
  yextUrl: (reply: GlobalConfigReply) => reply.YEXT_URL,
  // A text, so `cacheFeatureFlags` leaves it out of the cache. After a start of the app it is
  // undefined until the server answers.
  yextAPIKey: (reply: GlobalConfigReply) => reply.YEXT_API_KEY,
  minAndroidVersionNumber: text('MIN_ANDROID_VERSION_NUMBER', MIN_ANDROID_VERSION_NUMBER),
  minIosVersionNumber: text('MIN_IOS_VERSION_NUMBER', MIN_IOS_VERSION_NUMBER),
  isSearchProductsApi: minVersion('SEARCH_PRODUCTS_MIN_VERSION', SEARCH_PRODUCTS_DEFAULT_MIN_VERSION),
  isCartAddOnEnabled: minVersion('MOBILE_QUICKADDS_VERSION', QUICK_ADDS_DEFAULT_MIN_VERSION),
  addVehicleByLicensePlateEnabled: minVersion('ADD_VEHICLE_BY_LICENSE_PLATE'),
  loqateEnabled: minVersion('LOQATE_ENABLED'),
  isProductRecommendationsEnabled: minVersion('PRODUCT_RECOMMENDATIONS_VERSION'),
  isCompleteTheJobEnabled: minVersion('MOBILE_CTJ_VERSION', CTJ_DEFAULT_MIN_VERSION),
  isRatingButtonEnabled: minVersion('RATING_BUTTON_VERSION', RATING_BUTTON_DEFAULT_MIN_VERSION),
  visualCategoriesEnabled: minVersion('MIN_VISUAL_CATEGORIES_VERSION', VISUAL_CATEGORIES_DEFAULT_MIN_VERSION),
  globalConfigsExpireAfterMinutes: wholeNumber(
    'GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES',
    GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES,
  ),
  warrantyLookupEnabled: minVersion('MIN_WARRANTY_LOOKUP_VERSION', WARRANTY_LOOKUP_MIN_VERSION),
  saveForLaterEnabled: minVersion('SAVE_FOR_LATER_MIN_VERSION', SAVE_FOR_LATER_MIN_VERSION),
  saveForLaterVehicleEnabled: minVersion('SAVE_FOR_LATER_VEHICLE_ENABLED'),
  savedOrderItemThreshold: wholeNumber('SAVED_ORDER_ITEM_THRESHOLD', SAVE_FOR_LATER_MAX_QUANTITY),
  applePayComplexOrdersEnabled: minVersion('APPLE_PAY_COMPLEX_ORDERS_VERSION'),
  googlePayComplexOrdersEnabled: minVersion('GOOGLE_PAY_COMPLEX_ORDERS_VERSION'),
  webViewStreamlinedFlowEnabled: minVersion('MOBILE_APP_STREAMLINED_FLOW_VERSION'),
  miniCartEnabled: minVersion('CART_MINI_MIN_VERSION'),
  inAppStreamlinedFlowEnabled: minVersion('IN_APP_STREAMLINED_FLOW_VERSION'),
  standaloneLinkEnabled: minVersion('STANDALONE_VERSION', STANDALONE_VERSION_DEFAULT),
  smsLoginFlowEnabled: minVersion('MOBILE_APP_SMS_FLOW_VERSION', SMS_LOGIN_FLOW_VERSION),
  optimizedCartItemDelete: minVersion(
    'OPTIMIZED_CART_ITEM_DELETE_MIN_VERSION',
    OPTIMIZED_CART_ITEM_DELETE_MIN_VERSION,
  ),
  contentstackEnabled: minVersion('CONTENTSTACK_MIN_VERSION'),
  separateSKUDetailsEnabled: minVersion('SEPARATE_SKU_DETAILS_MIN_VERSION', SEPARATE_SKU_DETAILS_MIN_VERSION),
  recaptchaEnforcedForLogin: flag('RECAPTCHA_ENFORCED_FOR_LOGIN'),
  recaptchaEnforcedForUserRegistration: flag('RECAPTCHA_ENFORCED_FOR_USER_REGISTRATION'),
  recaptchaEnforcedForSendCode: flag('RECAPTCHA_ENFORCED_FOR_SEND_CODE'),
  recaptchaEnforcedForSendOtpCode: flag('RECAPTCHA_ENFORCED_FOR_SEND_OTP_CODE'),
  barcodeWithOrderIdEnabled: minVersion('NEW_BARCODE_ORDER_ID_VERSION', NEW_BARCODE_ORDER_ID_MIN_VERSION),
  warrantyV2Enabled: flag('ENABLE_WARRANTY_V2'),
  recaptchaEnforcedForGiftMerch: flag('RECAPTCHA_ENFORCED_FOR_GIFT_MERCH'),
  orderHistoryV3: minVersion('NEW_ORDER_HISTORY_VERSION', NEW_ORDER_HISTORY_DEFAULT),
  pilotChangeAlertType: text('KVR_PILOT_CHANGE_ALERT_TYPE', KVR_PILOT_CHANGE_ALERT_TYPE_DEFAULT),
  brainTreePayPalEnabled: minVersion('BRAINTREE_PAYPAL_ANDROID_VERSION', BRAINTREE_PAYPAL_VERSION_DEFAULT),
};

type Fields = typeof fields;
/**
 * Each type follows from the field's reader: `flag` and `minVersion` give a boolean, `wholeNumber`
 * a number, and `yextUrl` a text or undefined.
 */
export type GlobalConfigFlags = { [Field in keyof Fields]: ReturnType<Fields[Field]> };

/**
 * Runs every reader, whatever the reply contains, so even an empty reply gives an object with all
 * fields. The cast is needed because `Object.fromEntries` loses the link between a field and its
 * type.
 */
export const mapGlobalConfigFlags = (reply: GlobalConfigReply) =>
  Object.fromEntries(
    Object.entries(fields).map(([field, read]) => [field, read(reply)]),
  ) as GlobalConfigFlags;

/**
 * The fields that `initialState` fills. Their selectors therefore have a type without undefined,
 * and a field may be added here only together with an initial value.
 */
type Known = 'minAndroidVersionNumber' | 'minIosVersionNumber' | 'globalConfigsExpireAfterMinutes';
/** Most fields are undefined until the first reply, which counts as off. */
export type GlobalConfigState = Pick<GlobalConfigFlags, Known> &
  Partial<GlobalConfigFlags> & {
    /** The flags are from an earlier start of the app. */
    isFromCache?: boolean;
  };

/**
 * All other flags must stay absent here, because `hasFeatureFlags` takes a defined `paypalEnabled`
 * as proof of an answer.
 */
export const initialState: GlobalConfigState = {
  minAndroidVersionNumber: MIN_ANDROID_VERSION_NUMBER,
  minIosVersionNumber: MIN_IOS_VERSION_NUMBER,
  globalConfigsExpireAfterMinutes: GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES,
};

export const FETCH_GLOBAL_CONFIG = 'trelapp/globalConfig/FETCH_GLOBAL_CONFIG';

interface GlobalConfigAction {
  type: typeof FETCH_GLOBAL_CONFIG;
  /**
   * Partial, because the fallback after a failure has four fields and the cache holds only
   * booleans plus that fallback.
   */
  payload: Partial<GlobalConfigState>;
}

/**
 * A shallow merge: a field that is absent from the payload keeps its value, but one that is
 * present as undefined overwrites it. Other actions return the same object, so subscribers see no
 * change.
 */
export const globalConfigReducer = (state = initialState, action: GlobalConfigAction): GlobalConfigState =>
  action.type === FETCH_GLOBAL_CONFIG ? { ...state, ...action.payload } : state;

/**
 * Makes a selector for one field. The type parameter keeps that field's own type, so a number
 * isn't widened to the union of all field types.
 */
const select =
  <Field extends keyof GlobalConfigState>(field: Field) =>
  (state: { globalConfig: GlobalConfigState }) =>
    state.globalConfig[field];

/** Whether the server has answered, now or at an earlier start of the app. */
export const hasFeatureFlags = ({ globalConfig }: { globalConfig: GlobalConfigState }) =>
  globalConfig.paypalEnabled !== undefined;
/** Whether the server has answered since this start of the app. */
export const hasGlobalConfig = (state: { globalConfig: GlobalConfigState }) =>
  hasFeatureFlags(state) && !state.globalConfig.isFromCache;

/**
 * Unlike most flags, this one doesn't keep its last value after a failed request: the fallback
 * sets it to false.
 */
export const getCustomerLookupEnabled = select('customerLookupEnabled');
export const getCartBenefitsEnabled = select('cartBenefitsEnabled');
/**
 * Gives the app's number and not the server's code. It isn't cached, so it is undefined after a
 * start until the server answers.
 */
export const getDefaultFulfillmentOption = select('defaultFulfillmentOption');
export const getApplePayEnabled = select('applepayEnabled');
export const getApplePayTestFlightEnabled = select('applepayTestFlightEnabled');
/**
 * Its key sounds like a switch, but its value is a minimum version. The text "true" is no version
 * and would turn the feature off.
 */
export const getApplePayAmexEnabled = select('applepayAmexEnabled');
export const getGooglePayEnabled = select('googlepayEnabled');
export const getGooglepaySDDEnabled = select('googlepaySDDEnabled');
/**
 * `hasFeatureFlags` relies on this field, so its reader must give a boolean for every reply.
 */
export const getPayPalEnabled = select('paypalEnabled');
/**
 * Has a value even before the first reply. A failed request sets it back to the app's built-in
 * minimum, so an old reply can't keep a higher one in force.
 */
export const getMinAndroidVersionNumber = select('minAndroidVersionNumber');
export const getMinIosVersionNumber = select('minIosVersionNumber');
export const getIsSearchProductsApi = select('isSearchProductsApi');
export const getCartAddOnsEnabled = select('isCartAddOnEnabled');
export const addVehicleByLicensePlateEnabled = select('addVehicleByLicensePlateEnabled');
export const getProductRecommendationsEnabledPDP = select('isProductRecommendationsEnabled');
export const getCompleteTheJobEnabled = select('isCompleteTheJobEnabled');
export const getRatingAppButtonEnabled = select('isRatingButtonEnabled');
export const getVisualCategoriesEnabled = select('visualCategoriesEnabled');
/**
 * In minutes. It is 30 before the first reply and again after a failed one, and the server may set
 * 0.
 */
export const getGlobalConfigsExpireAfterMinutes = select('globalConfigsExpireAfterMinutes');
export const getWarrantyLookupEnabled = select('warrantyLookupEnabled');
export const getSaveForLaterEnabled = select('saveForLaterEnabled');
export const getSaveForLaterVehicleEnabled = select('saveForLaterVehicleEnabled');
export const getApplePayComplexOrdersEnabled = select('applePayComplexOrdersEnabled');
export const getGooglePayComplexOrdersEnabled = select('googlePayComplexOrdersEnabled');
export const getWebViewStreamlinedFlowEnabled = select('webViewStreamlinedFlowEnabled');
export const getMiniCartEnabled = select('miniCartEnabled');
export const getInAppStreamlinedFlowEnabled = select('inAppStreamlinedFlowEnabled');
/** Whether customers can link their rewards account in the app. */
export const getStandaloneLinkingEnabled = select('standaloneLinkEnabled');
export const getsmsLoginFlowEnabled = select('smsLoginFlowEnabled');
export const getContentstackEnabled = select('contentstackEnabled');
/**
 * Undefined before the first reply, which counts as off. After a failed request it keeps its last
 * value, like the other captcha flags.
 */
export const getLoginRecaptchaEnabled = select('recaptchaEnforcedForLogin');
export const getUserRegistrationRecaptchaEnabled = select('recaptchaEnforcedForUserRegistration');
export const getRecaptchaEnforcedForSendCode = select('recaptchaEnforcedForSendCode');
export const getRecaptchaEnforcedForSendOtpCode = select('recaptchaEnforcedForSendOtpCode');
export const getBarcodeWithOrderIdEnabled = select('barcodeWithOrderIdEnabled');
export const getWarrantyV2Enabled = select('warrantyV2Enabled');
export const getRecaptchaEnforcedForGiftMerchEnabled = select('recaptchaEnforcedForGiftMerch');
export const getOrderHistoryV3nabled = select('orderHistoryV3');
/**
 * The server's minimum version decides this one. The personalisation service has its own switch,
 * read by `getMonetateBraintree`, and neither overwrites the other.
 */
export const getBraintreePayPalEnabled = select('brainTreePayPalEnabled');
