/** The functions that screens and hooks use to report. Import payload builders from their own files. */
export { rateApp, trackAppLaunchedCount } from '@/core/ratingPrompt';
export {
  getUserStatus,
  markAsHuman,
  setShouldUserBeMarkedAsHuman,
  setUserStatus,
  shouldUserBeMarkedAsHuman,
} from '@/core/http/botProtection';
export {
  getCartData,
  getCheckout,
  getCheckoutData,
  setCartData,
  setCheckout,
  setCheckoutData,
} from './payloads/orderAnalytics';
export {
  getAnalyticsError,
  getCurrentScreen,
  getCustomScreenInfo,
  getDeepLinkInfo,
  getPreviousScreen,
  setAnalyticsError,
  setCurrentScreen,
  setCustomScreenInfo,
  setDeepLinkInfo,
} from './reporting/screenState';
export { trackEvent } from './reporting/trackEvent';
export { SCREENS } from './screens/screens';
export { trackAnalyticsTabChange } from './screens/trackAnalyticsTabChange';
export { trackScreen } from './screens/trackScreen';
