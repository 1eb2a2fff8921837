/*
 * Maps each route above the tabs to a function that loads its screen, with the options that differ
 * from its group's. The routes come in three groups, and `rootScreens.tsx` turns each group into
 * components with a different frame. Importing this module runs none of the loaders, so the code
 * behind them is only fetched when a screen opens or is preloaded. The steps of an order are
 * chained: the mini cart fetches the cart, the cart fetches the checkout, and the checkout fetches
 * the confirmation.
 */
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
/**
 * Must stay a function that starts a new import, not a stored promise. A retry calls the loader
 * again, and a stored promise that has failed would fail each time.
 */
const loadCheckout = () => import('@/features/checkout/screens/CheckoutNavigator');
/**
 * Used twice: the checkout calls it to preload, and `OrderConfirmationModal` calls it to open.
 * Once the module is loaded, a further import resolves to the same module without the network.
 */
const loadConfirmation = () => import('@/features/checkout/screens/confirmation/OrderConfirmationScreen');

/**
 * These screens get no frame, so nothing keeps the space of the status bar free for them. The
 * mapped type asks for an entry for each route of the group, so a route that is added in
 * `routes.ts` doesn't compile until it has a loader here.
 */
export const fullModals: RegistryEntries<FullModalRoutes> = {
  YMMEModal: {
    // Resolves to the component itself rather than to the module, because `lazyScreen` renders
    // whatever the promise gives it.
    load: () =>
      import('@/features/vehicle-selection/screens/stacked-picker/YMMENavigator').then(
        (module) => module.YMMENavigator,
      ),
  },
  YMMEAcesModal: {
    load: () =>
      import('@/features/vehicle-selection/screens/catalogue-picker/YmmeScreen').then(
        (module) => module.YmmeScreen,
      ),
    // The screen has its own header, which is lower than the library's.
    options: { headerShown: true, header: () => null },
  },
  LicensePlateLookupModal: {
    // The path has to be written out as a literal in each loader. The bundler finds the code to
    // split off by reading it, so a shared helper that takes the path as a variable wouldn't work.
    load: () =>
      import('@/features/vehicle-selection/screens/license-plate/LicensePlateLookup').then(
        (module) => module.LicensePlateLookup,
      ),
  },
  SearchModal: {
    // `fade` is spread first, so the entry keeps the whole animation and only sets the back title
    // on top of it.
    load: () => import('@/features/search/screens/search/SearchScreen').then((module) => module.SearchScreen),
    options: { ...fade, headerBackTitle: '' },
  },
  BarcodeScannerModal: {
    load: () =>
      import('@/features/search/screens/scanner/BarcodeScanner').then((module) => module.BarcodeScanner),
  },
  AddVinManuallyModal: {
    load: () =>
      import('@/features/vehicle-selection/screens/vin-entry/AddVinManuallyScreen').then(
        (module) => module.AddVinManuallyScreen,
      ),
  },
  PurchaseModal: {
    // The component is picked before `thenPreload`, which passes on what it receives. It doesn't
    // wait for the checkout, so the cart opens as soon as its own code is there, and a failed
    // preload can't make the cart fail. Only the checkout's module is fetched at this point. The
    // confirmation follows when `CheckoutModal` runs its own loader.
    load: () =>
      loadCart()
        .then((module) => module.PurchaseNavigator)
        .then(thenPreload(loadCheckout)),
  },
  CheckoutModal: {
    // By the time the order is placed, the confirmation's code has usually arrived. If this
    // preload failed, `OrderConfirmationModal` imports it again when it opens.
    load: () =>
      loadCheckout()
        .then((module) => module.CheckoutNavigator)
        .then(thenPreload(loadConfirmation)),
  },
  // Not loaded later, because it must also open without a network.
  NotFound: { load: async () => NotFound, options: fadeOver },
  FirstTime: {
    load: () =>
      import('@/features/sign-in/screens/onboarding/FirstTimeScreen').then(
        (module) => module.FirstTimeScreen,
      ),
  },
  Notification: {
    // Shares `fadeOver` with `NotFound`: the previous screen stays attached, as it would otherwise
    // be missing behind the transparent card.
    load: () =>
      import('@/features/sign-in/screens/onboarding/NotificationScreen').then(
        (module) => module.NotificationScreen,
      ),
    options: fadeOver,
  },
};

/**
 * Unlike the full modals, these are rendered inside `BelowStatusBar`, which pads the top and
 * reports a top inset of zero. A screen that moves between the two groups therefore has to change
 * how it treats the top inset.
 */
export const modals: RegistryEntries<ModalRoutes> = {
  StandaloneRewardsNavigator: {
    load: () =>
      import('@/features/rewards/screens/standalone/StandaloneRewardsNavigator').then(
        (module) => module.StandaloneRewardsNavigator,
      ),
  },
  StreamlinedLogin: {
    load: () =>
      import('@/features/sign-in/screens/streamlined/StreamlinedLoginNavigator').then(
        (module) => module.StreamlinedLoginNavigator,
      ),
  },
  DealsNavigator: {
    load: () => import('@/features/deals/screens/DealsNavigator').then((module) => module.DealsNavigator),
  },
  SignInModal: {
    load: () =>
      import('@/features/sign-in/screens/web-pages/SignInWebView').then((module) => module.SignInWebView),
  },
  SignUpModal: {
    load: () =>
      import('@/features/sign-in/screens/web-pages/SignUpWebView').then((module) => module.SignUpWebView),
  },
  StreamlinedLoginModal: {
    load: () =>
      import('@/features/sign-in/screens/web-pages/StreamlinedLoginModal').then(
        (module) => module.StreamlinedLoginModal,
      ),
  },
  CustomizeItemView: {
    load: () =>
      import('@/features/product-details/screens/CustomizeItemView').then(
        (module) => module.CustomizeItemView,
      ),
  },
  PayPalModal: {
    load: () => import('@/features/checkout/screens/PayPalWebView').then((module) => module.PayPalWebView),
  },
  RegistrationCompletedModal: {
    load: () =>
      import('@/features/sign-in/screens/registration-completed/RegistrationCompletedScreen').then(
        (module) => module.RegistrationCompletedScreen,
      ),
  },
  AddNewGiftCard: {
    load: () =>
      import('@/features/checkout/screens/gift-card/AddNewGiftCardScreen').then(
        (module) => module.AddNewGiftCardScreen,
      ),
  },
  WebViewModal: {
    // An address given as a string is its own id, so opening the same address twice leads to one
    // screen, and two addresses lead to two. A source that is an object or a function gets no id
    // and is handled like a route without `getId`.
    load: () =>
      import('@/components/kv-mobile-components/web-view/WebViewScreen').then(
        (module) => module.WebViewScreen,
      ),
    // Different pages open as different screens. An open page is shown again.
    getId: ({ params }) => (typeof params.source === 'string' ? params.source : undefined),
  },
  StoreSearchModal: {
    load: () =>
      import('@/features/stores/screens/StoreSearchNavigator').then((module) => module.StoreSearchNavigator),
  },
  OrderConfirmationModal: {
    // The last step of an order, so it preloads nothing further.
    load: () => loadConfirmation().then((module) => module.OrderConfirmationScreen),
  },
  SubmitReviewModal: {
    load: () =>
      import('@/features/reviews/screens/submit-review/SubmitReviewScreen').then(
        (module) => module.SubmitReviewScreen,
      ),
  },
  CustomerLookupModal: {
    load: () =>
      import('@/features/rewards/screens/customer-lookup/CustomerLookupScreen').then(
        (module) => module.CustomerLookupScreen,
      ),
  },
  PhotoPreviewModalNavigator: {
    // The swipe of the stack can't close this screen, so the screen has to offer another way out.
    load: () =>
      import('@/features/product-details/screens/media-preview/PhotoPreviewNavigator').then(
        (module) => module.PhotoPreviewNavigator,
      ),
    options: { gestureEnabled: false },
  },
  AndroidVideoScreenModal: {
    load: () =>
      import('@/features/product-details/screens/video-player/AndroidVideoPlayer').then(
        (module) => module.AndroidVideoPlayer,
      ),
  },
  RewardsBenefitsModal: {
    load: () =>
      import('@/features/rewards/screens/RewardsBenefitsScreen').then(
        (module) => module.RewardsBenefitsScreen,
      ),
  },
  FilterModals: {
    load: () =>
      import('@/features/catalogue/screens/filters/FilterModalNavigator').then(
        (module) => module.FilterModalNavigator,
      ),
  },
};

/**
 * Each entry may also hold settings for the sheet's frame. `toSheet` hands them on one by one, so
 * a new setting must be added to `SheetFrameSettings` and passed on there too, or it has no
 * effect. A setting that is left out reaches the frame as `undefined`. These loaders also run
 * early, through `preloadSheets`, and not just when a sheet opens.
 */
export const sheets: SheetEntries<BottomSheetRoutes> = {
  AddVehicleBottomSheet: {
    load: () =>
      import('@/features/vehicle-selection/screens/add-vehicle/AddVehicle').then(
        (module) => module.AddVehicle,
      ),
  },
  ContactUsBottomSheet: {
    load: () =>
      import('@/features/account/screens/ContactUsBottomSheet').then((module) => module.ContactUsBottomSheet),
  },
  RewardsActivityInfoBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/RewardsActivityInfoBottomSheet').then(
        (module) => module.RewardsActivityInfoBottomSheet,
      ),
  },
  BopusPickupInstruction: {
    load: () =>
      import('@/features/orders/screens/sheets/BopusPickupInstruction').then(
        (module) => module.BopusPickupInstruction,
      ),
  },
  ReceiptBarcode: {
    load: () =>
      import('@/features/orders/screens/sheets/ReceiptBarcode').then((module) => module.ReceiptBarcode),
  },
  CoreDepositDetails: {
    load: () =>
      import('@/features/orders/screens/sheets/CoreDepositDetails').then(
        (module) => module.CoreDepositDetails,
      ),
  },
  BarcodeScannerBottomSheet: {
    load: () =>
      import('@/features/vehicle-selection/screens/BarcodeScannerBottomSheet').then(
        (module) => module.BarcodeScannerBottomSheet,
      ),
  },
  ReviewFilterBottomSheet: {
    load: () =>
      import('@/features/reviews/screens/review-details/ReviewFilterBottomSheet').then(
        (module) => module.ReviewFilterBottomSheet,
      ),
  },
  ChangeOrderTypeBottomSheet: {
    load: () =>
      import('@/features/cart/screens/ChangeOrderTypeBottomSheet').then(
        (module) => module.ChangeOrderTypeBottomSheet,
      ),
  },
  AdditionalInfoBottomSheet: {
    load: () =>
      import('@/features/product-details/screens/AdditionalInfoBottomSheet').then(
        (module) => module.AdditionalInfoBottomSheet,
      ),
  },
  ProductFinderBottomSheet: {
    load: () =>
      import('@/features/catalogue/screens/ProductFinderBottomSheet').then(
        (module) => module.ProductFinderBottomSheet,
      ),
  },
  RewardsInfoBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/RewardsInfoBottomSheet').then(
        (module) => module.RewardsInfoBottomSheet,
      ),
  },
  AddRewardsBottomSheet: {
    // The only sheet that asks its frame to take the keyboard into account.
    load: () =>
      import('@/features/rewards/screens/sheets/AddRewardsBottomSheet').then(
        (module) => module.AddRewardsBottomSheet,
      ),
    isKeyboardAware: true,
  },
  LinkRewardsBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/LinkRewardsBottomSheet').then(
        (module) => module.LinkRewardsBottomSheet,
      ),
    xIconColor: colors.orange1,
  },
  CustomerLookupBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/CustomerLookupBottomSheet').then(
        (module) => module.CustomerLookupBottomSheet,
      ),
  },
  SFLGuestUserBottomSheet: {
    load: () =>
      import('@/features/cart/screens/SFLGuestUserBottomSheet').then(
        (module) => module.SFLGuestUserBottomSheet,
      ),
  },
  SpendToEarnBottomSheet: {
    load: () =>
      import('@/features/rewards/screens/sheets/SpendToEarnBottomSheet').then(
        (module) => module.SpendToEarnBottomSheet,
      ),
  },
  FullSpecificationBottomSheet: {
    load: () =>
      import('@/features/catalogue/screens/FullSpecificationBottomSheet').then(
        (module) => module.FullSpecificationBottomSheet,
      ),
  },
  QuantityCartButtonBottomSheet: {
    load: () =>
      import('@/features/fulfillment/screens/QuantityCartButtonBottomSheet').then(
        (module) => module.QuantityCartButtonBottomSheet,
      ),
  },
  SignInSignUpRewards: {
    // Only the close button is taken away. The back button of the device and the gesture keep
    // their usual behaviour, unlike in `RewardsTermsAndConditions`.
    load: () =>
      import('@/features/sign-in/screens/join-rewards/SignInSignUpRewards').then(
        (module) => module.SignInSignUpRewards,
      ),
    hideCloseButton: true,
  },
  SddTextUpdateBottomSheet: {
    load: () =>
      import('@/features/checkout/screens/SddTextUpdateBottomSheet').then(
        (module) => module.SddTextUpdateBottomSheet,
      ),
  },
  // The customer must press the sheet's own button.
  RewardsTermsAndConditions: {
    // The three settings belong together, as each one shuts a different way out: the close button,
    // the back button of the device and the swipe. `gestureEnabled` stands under `options` because
    // both the stack and the frame read it from there.
    load: () =>
      import('@/features/rewards/screens/sheets/RewardsTermsAndConditions').then(
        (module) => module.RewardsTermsAndConditions,
      ),
    hideCloseButton: true,
    hardwareBackEnabled: false,
    options: { gestureEnabled: false },
  },
  MiniCart: {
    // As `preloadSheets` runs this loader as well, the cart's code is fetched along with the
    // sheets, even if the mini cart never opens. It ends there: `loadCart` only imports the
    // module, while the checkout is preloaded by the loader of `PurchaseModal`.
    load: () =>
      import('@/features/cart/screens/mini-cart/MiniCart')
        .then((module) => module.MiniCart)
        .then(thenPreload(loadCart)),
    options: { gestureEnabled: false },
  },
  BonusRewardsBottomSheet: {
    // Has to be an explicit `false`, as leaving it out means the usual handle. The gesture itself
    // isn't changed by this.
    load: () =>
      import('@/features/rewards/screens/sheets/BonusRewardsBottomSheet').then(
        (module) => module.BonusRewardsBottomSheet,
      ),
    showPanelHandle: false,
  },
};
