// Public names that the app doesn't use at present. This list keeps the check for dead code from reporting them.

export type { ScreenAnalyticsData } from '@/analytics/payloads/screenData';
export { getHeaderHeight } from '@/components/kv-mobile-components/header/headerHeights';
export {
  CartButton,
  CustomButton,
  ScanButton,
  SearchButton,
} from '@/components/kv-mobile-components/header/HeaderRightButtons';
export { useFormReset } from '@/components/kv-mobile-components/hooks/useFormReset';
export { default as LoadingOverlay } from '@/components/kv-mobile-components/loading/LoadingOverlay';
export { default as MenuContentRoot } from '@/components/kv-mobile-components/menu/MenuContentRoot';
export { default as MenuItem } from '@/components/kv-mobile-components/menu/MenuItem';
export {
  KEYBOARD_HEADERBAR_HEIGHT,
  KeyboardHeader,
  SimpleKeyboardHeader,
} from '@/components/kv-mobile-components/modal/KeyboardHeader';
export { validateFormField } from '@/components/kv-mobile-components/utilities/validators';
export {
  getApplePayAmexEnabled,
  getApplePayComplexOrdersEnabled,
  getApplePayEnabled,
  getApplePayTestFlightEnabled,
  getMinIosVersionNumber,
} from '@/core/configuration/globalConfig';
export { getBraintreeInstallmentsEnabled } from '@/core/configuration/monetateFlags';
export {
  FETCH_HOME_SCREEN_DEALS,
  LITTLEPAY_PAYPAGEID_APPLEPAY,
  LITTLEPAY_REPORTGROUP_APPLEPAY,
} from '@/core/constants';
export { putRequest, setRequestInterceptor } from '@/core/http/requests';
export { withConnectedLoadingScreen, withLoadingScreen } from '@/core/store/withConnectedLoadingScreen';
export { NumberField } from '@/design-system/number-entry/NumberField';
export { default as ProductFinder } from '../src/features/catalogue/components/product-finder/ProductFinder';
export { chooseShippingOptions, getShippingOptionsWithoutStreet } from '@/features/checkout/api/checkoutApi';
export { mapShippingToCheckoutAddress } from '@/features/checkout/api/summaryMapper';
export { SubButton } from '../src/features/fulfillment/components/cart-buttons/SubButton';
export { SubtractIcon, TrashIcon } from '../src/features/fulfillment/components/cart-buttons/icons';
export {
  BopusCategory,
  ShipToHomeProductAvailability,
} from '@/features/fulfillment/state/fulfillmentRecords';
export type { CartModification } from '@/features/fulfillment/state/useCartModification';
export { getVehicles } from '@/features/garage/state/vehiclesSlice';
export { isBrandSelectorEnabled, isFilterableByTaxonomy } from '@/features/home/state/segmentation';
export type { RewardsIDFormValues } from '@/features/rewards/state/rewardsIDSchema';
export { errorMessages } from '@/features/sign-in/state/createAccountSchema';
export { getState, getStorePhone, SEARCH_STORES, SHOW_YOUR_STORE } from '@/features/stores/state/storesSlice';
export { clearScreenHistory, useFindEntryPoint } from '@/navigation/navigationHistory';
export { getHeaderForFirstRoute, getModalCloseHeader } from '@/navigation/stack/getModalCloseHeader';
export { modalScreenCardInterpolator } from '../src/navigation/stack/animations';
