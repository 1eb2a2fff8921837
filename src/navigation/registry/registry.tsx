import type { StackNavigationOptions } from '@react-navigation/stack';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVColors } from '@/core/constants';
import { NotFound } from '../screens/NotFound';
import { fade } from '../stack/animations';
import type { BottomSheetRoutes, FullModalRoutes, ModalRoutes } from '../routes';
import { thenPreload } from './lazyScreen';
import type { RegistryEntries, SheetEntries } from './types';

// The screens that can open above the tabs, by their routes.

/** The screen below stays visible where the new one is transparent. */
const fadeOver: StackNavigationOptions = {
  ...fade,
  detachPreviousScreen: false,
  cardStyle: { backgroundColor: KVColors.transparent },
};

// Each step of an order preloads the next, so that the confirmation also opens if the network fails.
const loadCart = () => import('@/features/cart/screens/PurchaseNavigator');
const loadCheckout = () => import('@/features/checkout/screens/CheckoutNavigator');
const loadConfirmation = () => import('@/features/checkout/screens/confirmation/OrderConfirmationScreen');

export const fullModals: RegistryEntries<FullModalRoutes> = {
  YMMEModal: {
    load: () =>
      import('@/features/vehicle-selection/screens/stacked-picker/YMMENavigator').then(
        (it) => it.YMMENavigator,
      ),
  },
  YMMEAcesModal: {
    load: () =>
      import('@/features/vehicle-selection/screens/catalogue-picker/YmmeScreen').then((it) => it.YmmeScreen),
    // The screen has its own header, which is lower than the library's.
    options: { headerShown: true, header: () => null },
  },
  LicensePlateLookupModal: {
    load: () =>
      import('@/features/vehicle-selection/screens/license-plate/LicensePlateLookup').then(
        (it) => it.LicensePlateLookup,
      ),
  },
  SearchModal: {
    load: () => import('@/features/search/screens/search/SearchScreen').then((it) => it.SearchScreen),
    options: { ...fade, headerBackTitle: '' },
  },
  BarcodeScannerModal: {
    load: () => import('@/features/search/screens/scanner/BarcodeScanner').then((it) => it.BarcodeScanner),
  },
  AddVinManuallyModal: {
    load: () =>
      import('@/features/vehicle-selection/screens/vin-entry/AddVinManuallyScreen').then(
        (it) => it.AddVinManuallyScreen,
      ),
  },
  PurchaseModal: {
    load: () =>
      loadCart()
        .then((it) => it.PurchaseNavigator)
        .then(thenPreload(loadCheckout)),
  },
  CheckoutModal: {
    load: () =>
      loadCheckout()
        .then((it) => it.CheckoutNavigator)
        .then(thenPreload(loadConfirmation)),
  },
  // Not loaded later, because it must also open without a network.
  NotFound: { load: async () => NotFound, options: fadeOver },
  FirstTime: {
    load: () =>
      import('@/features/sign-in/screens/onboarding/FirstTimeScreen').then((it) => it.FirstTimeScreen),
  },
  Notification: {
    load: () =>
      import('@/features/sign-in/screens/onboarding/NotificationScreen').then((it) => it.NotificationScreen),
    options: fadeOver,
  },
};

export const modals: RegistryEntries<ModalRoutes> = {
  StandaloneRewardsNavigator: {
    load: () =>
      import('@/features/rewards/screens/standalone/StandaloneRewardsNavigator').then(
        (it) => it.StandaloneRewardsNavigator,
      ),
  },
  StreamlinedLogin: {
    load: () =>
      import('@/features/sign-in/screens/streamlined/StreamlinedLoginNavigator').then(
        (it) => it.StreamlinedLoginNavigator,
      ),
  },
  DealsNavigator: {
    load: () => import('@/features/deals/screens/DealsNavigator').then((it) => it.DealsNavigator),
  },
  SignInModal: {
    load: () => import('@/features/sign-in/screens/web-pages/SignInWebView').then((it) => it.SignInWebView),
  },
  SignUpModal: {
    load: () => import('@/features/sign-in/screens/web-pages/SignUpWebView').then((it) => it.SignUpWebView),
  },
  StreamlinedLoginModal: {
    load: () =>
      import('@/features/sign-in/screens/web-pages/StreamlinedLoginModal').then(
        (it) => it.StreamlinedLoginModal,
      ),
  },
  CustomizeItemView: {
    load: () =>
      import('@/features/product-details/screens/CustomizeItemView').then((it) => it.CustomizeItemView),
  },
  PayPalModal: {
    load: () => import('@/features/checkout/screens/PayPalWebView').then((it) => it.PayPalWebView),
  },
  RegistrationCompletedModal: {
    load: () =>
      import('@/features/sign-in/screens/registration-completed/RegistrationCompletedScreen').then(
        (it) => it.RegistrationCompletedScreen,
      ),
  },
  AddNewGiftCard: {
    load: () =>
      import('@/features/checkout/screens/gift-card/AddNewGiftCardScreen').then(
        (it) => it.AddNewGiftCardScreen,
      ),
  },
  WebViewModal: {
    load: () =>
      import('@/components/kv-mobile-components/web-view/WebViewScreen').then((it) => it.WebViewScreen),
    // Different pages open as different screens. An open page is shown again.
    getId: ({ params }) => (typeof params.source === 'string' ? params.source : undefined),
  },
  StoreSearchModal: {
    load: () =>
      import('@/features/stores/screens/StoreSearchNavigator').then((it) => it.StoreSearchNavigator),
  },
  OrderConfirmationModal: {
    load: () => loadConfirmation().then((it) => it.OrderConfirmationScreen),
  },
  SubmitReviewModal: {
    load: () =>
      import('@/features/reviews/screens/submit-review/SubmitReviewScreen').then(
        (it) => it.SubmitReviewScreen,
      ),
  },
  CustomerLookupModal: {
    load: () =>
      import('@/features/rewards/screens/customer-lookup/CustomerLookupScreen').then(
        (it) => it.CustomerLookupScreen,
      ),
  },
  PhotoPreviewModalNavigator: {
    load: () =>
      import('@/features/product-details/screens/media-preview/PhotoPreviewNavigator').then(
        (it) => it.PhotoPreviewNavigator,
      ),
    options: { gestureEnabled: false },
  },
  AndroidVideoScreenModal: {
    load: () =>
      import('@/features/product-details/screens/video-player/AndroidVideoPlayer').then(
        (it) => it.AndroidVideoPlayer,
      ),
  },
  RewardsBenefitsModal: {
    load: () =>
      import('@/features/rewards/screens/RewardsBenefitsScreen').then((it) => it.RewardsBenefitsScreen),
  },
  FilterModals: {
    load: () =>
      import('@/features/catalogue/screens/filters/FilterModalNavigator').then(
        (it) => it.FilterModalNavigator,
      ),
  },
};

export const sheets: SheetEntries<BottomSheetRoutes> = {
  AddVehicleBottomSheet: {
    load: () =>
      import('@/features/vehicle-selection/screens/add-vehicle/AddVehicle').then((it) => it.AddVehicle),
  },
  ContactUsBottomSheet: {
    load: () =>
      import('@/features/account/screens/ContactUsBottomSheet').then((it) => it.ContactUsBottomSheet),
  },
  RewardsActivityInfoBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/RewardsActivityInfoBottomSheet').then(
        (it) => it.RewardsActivityInfoBottomSheet,
      ),
  },
  BopusPickupInstruction: {
    load: () =>
      import('@/features/orders/screens/sheets/BopusPickupInstruction').then(
        (it) => it.BopusPickupInstruction,
      ),
  },
  ReceiptBarcode: {
    load: () => import('@/features/orders/screens/sheets/ReceiptBarcode').then((it) => it.ReceiptBarcode),
  },
  CoreDepositDetails: {
    load: () =>
      import('@/features/orders/screens/sheets/CoreDepositDetails').then((it) => it.CoreDepositDetails),
  },
  BarcodeScannerBottomSheet: {
    load: () =>
      import('@/features/vehicle-selection/screens/BarcodeScannerBottomSheet').then(
        (it) => it.BarcodeScannerBottomSheet,
      ),
  },
  ReviewFilterBottomSheet: {
    load: () =>
      import('@/features/reviews/screens/review-details/ReviewFilterBottomSheet').then(
        (it) => it.ReviewFilterBottomSheet,
      ),
  },
  ChangeOrderTypeBottomSheet: {
    load: () =>
      import('@/features/cart/screens/ChangeOrderTypeBottomSheet').then(
        (it) => it.ChangeOrderTypeBottomSheet,
      ),
  },
  AdditionalInfoBottomSheet: {
    load: () =>
      import('@/features/product-details/screens/AdditionalInfoBottomSheet').then(
        (it) => it.AdditionalInfoBottomSheet,
      ),
  },
  ProductFinderBottomSheet: {
    load: () =>
      import('@/features/catalogue/screens/ProductFinderBottomSheet').then(
        (it) => it.ProductFinderBottomSheet,
      ),
  },
  RewardsInfoBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/RewardsInfoBottomSheet').then(
        (it) => it.RewardsInfoBottomSheet,
      ),
  },
  AddRewardsBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/AddRewardsBottomSheet').then(
        (it) => it.AddRewardsBottomSheet,
      ),
    isKeyboardAware: true,
  },
  LinkRewardsBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/LinkRewardsBottomSheet').then(
        (it) => it.LinkRewardsBottomSheet,
      ),
    xIconColor: colors.orange1,
  },
  CustomerLookupBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/CustomerLookupBottomSheet').then(
        (it) => it.CustomerLookupBottomSheet,
      ),
  },
  SFLGuestUserBottomSheet: {
    load: () =>
      import('@/features/cart/screens/SFLGuestUserBottomSheet').then((it) => it.SFLGuestUserBottomSheet),
  },
  SpendToEarnBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/SpendToEarnBottomSheet').then(
        (it) => it.SpendToEarnBottomSheet,
      ),
  },
  FullSpecificationBottomSheet: {
    load: () =>
      import('@/features/catalogue/screens/FullSpecificationBottomSheet').then(
        (it) => it.FullSpecificationBottomSheet,
      ),
  },
  QuantityCartButtonBottomSheet: {
    load: () =>
      import('@/features/fulfillment/screens/QuantityCartButtonBottomSheet').then(
        (it) => it.QuantityCartButtonBottomSheet,
      ),
  },
  SignInSignUpRewards: {
    load: () =>
      import('@/features/sign-in/screens/join-rewards/SignInSignUpRewards').then(
        (it) => it.SignInSignUpRewards,
      ),
    hideCloseButton: true,
  },
  SddTextUpdateBottomSheet: {
    load: () =>
      import('@/features/checkout/screens/SddTextUpdateBottomSheet').then(
        (it) => it.SddTextUpdateBottomSheet,
      ),
  },
  // The customer must press the sheet's own button.
  RewardsTermsAndConditions: {
    load: () =>
      import('@/features/rewards/screens/sheets/RewardsTermsAndConditions').then(
        (it) => it.RewardsTermsAndConditions,
      ),
    hideCloseButton: true,
    hardwareBackEnabled: false,
    options: { gestureEnabled: false },
  },
  MiniCart: {
    load: () =>
      import('@/features/cart/screens/mini-cart/MiniCart')
        .then((it) => it.MiniCart)
        .then(thenPreload(loadCart)),
    options: { gestureEnabled: false },
  },
  BonusRewardsBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/BonusRewardsBottomSheet').then(
        (it) => it.BonusRewardsBottomSheet,
      ),
    showPanelHandle: false,
  },
};
