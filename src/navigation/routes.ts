import type { CompositeScreenProps, NavigatorScreenParams, ParamListBase } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { ScreenInfo } from '@/analytics/reporting/screenState';
import type { CartProduct } from '@/features/cart/api/addProductToCart';
import type { CartItem } from '@/features/cart/state/cartRecords';
import type { RewardsActivityLine } from '@/features/rewards/api/rewardsActivity';
import type { FilterRoutes } from '@/features/catalogue/state/filterRoutes';
import type { ShopCategory } from '@/features/catalogue/state/shopCategoriesSlice';
import type {
  AddNewGiftCardRouteParams,
  CheckoutRoutes,
  OrderConfirmationRouteParams,
  PayPalRouteParams,
} from '@/features/checkout/state/checkoutRoutes';
import type { DealRoutes } from '@/features/deals/state/dealRoutes';
import type { SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import type { WarrantyRecord } from '@/features/orders/state/warrantyRecords';
import type { OrderDetailsRouteParams, ReceiptBarcodeRouteParams } from '@/features/orders/state/orderRoutes';
import type {
  AddRewardsRouteParams,
  CustomerLookupRouteParams,
  StandaloneRewardsRoutes,
} from '@/features/rewards/state/rewardsRoutes';
import type { GarageRoutes } from '@/features/garage/state/garageRoutes';
import type { SearchCategory } from '@/features/search/state/searchRecords';
import type { StreamlinedRoutes } from '@/features/sign-in/state/streamlinedRoutes';
import type { ProductInfo, StoreRecord } from '@/features/stores/state/storeRecords';
import type { Preview, PreviewRoutes } from '@/features/product-details/state/previewRoutes';
import type { ProductDetails } from '@/features/product-details/state/productDetailsRecords';
import type { StarFilterOption } from '@/features/reviews/components/reviewsFilterOptions';
import type {
  ProductInfo as ReviewedProduct,
  ProductRatingSummary,
} from '@/features/reviews/state/reviewRecords';
import type { VehicleMatch } from '@/features/vehicle-selection/api/vinApi';
import type { YMMERoutes } from '@/features/vehicle-selection/state/ymmeRoutes';
import type { WebViewSource } from '@/platform/web-view/types';
import type { ScreenLink } from './screen-links/screenLink';

// The parameters of each route. Screens are opened by name, so that features needn't import each other's screens.

/** The parameters of all screens for signing in or registering. */
export interface LoginRouteParams {
  analyticsLinkName?: string;
  /** The screen that the customer comes from. */
  screenInfoType?: ScreenInfo;
  loginInteractionMethod?: string;
  /** The number of screens to close after a successful sign-in. */
  numberOfScreensToGoBack?: number;
  saveForLaterItemSku?: string;
}

/** The tabs with product screens. */
export type BrowsingTab = 'HomeTab' | 'ShopTab' | 'StoreTab' | 'AccountTab';

/** How the customer found a product, for analytics. */
interface FindingMethod {
  productFindingMethod?: string;
  productFindingMethodLocation?: string;
}

/** The product screens. Each tab except the garage has them in its own stack. */
export type ProductRoutes = {
  Shelf: FindingMethod & {
    seoUrl: string;
    /** The id of the shelf within a stack. */
    title?: string;
    searchTerm?: string;
    searchType?: string;
    /** The path of categories from the first level to this shelf. */
    shopCategories?: ShopCategory[];
    animationEnabled?: boolean;
    showSearchBar?: boolean;
  };
  ProductDetails: FindingMethod & {
    /** The id of the page within a stack. Only links may lack it. */
    skuNumber?: string;
    seoUrl?: string;
    productId?: string;
    title?: string;
    /** The picture that the customer has pressed, shown until the product is loaded. */
    imageUrl?: string;
    /** The part number that the customer has searched for, if this product replaces that part. */
    crossReference?: string;
    ratings?: ProductRatingSummary;
    /** Whether to reserve space for the next-day badge, which loads later. Most parts have one. */
    nddAvailable?: boolean;
    /** Set by a scan, which has already loaded the product. */
    product?: ProductDetails;
    productBarcode?: string;
    searchType?: string;
    customLinkName?: string;
    productRecommendationTypeList?: string[];
    /** Set by the stack. */
    currentTab?: BrowsingTab;
    fadeIn?: boolean;
    /** Set if the page was opened from the cart, to go back to this tab of the cart. */
    cartTab?: keyof CartTabRoutes;
  };
  SearchResults: {
    /** The id of the list within a stack. */
    title: string;
    searchTerm?: string;
    searchType?: string;
    /** The part types that the search has found, and their number. */
    categories?: SearchCategory[];
    searchResultCount?: number;
    /** Loads the part types for `searchTerm` when the screen opens. */
    keywordSearchVisual?: boolean;
    fadeIn?: boolean;
    /** Set by the stack. */
    currentTab?: BrowsingTab;
  };
  ProductSearchResults: FindingMethod & { title: string; searchTerm: string; searchType?: string };
  ReviewDetails: {
    productInfo: ReviewedProduct;
    ratings: ProductRatingSummary | null;
    /** The selected filters when the screen opens. */
    filters: StarFilterOption[];
  };
};

export type HomeRoutes = ProductRoutes & {
  /** `modalScreenName` is a route that opens above Home. */
  Home: { modalScreenName?: string } | undefined;
  /** The weekly ad. */
  StoreSavingsHome: { currentTab?: BrowsingTab } | undefined;
};

export type ShopRoutes = ProductRoutes & {
  /** The categories: all of them, or the next level below the selected one. */
  Shop:
    | {
        title?: string;
        selectedCategory?: ShopCategory;
        /** From the first level down to the selected one. */
        shopCategories?: ShopCategory[];
        categoryPage?: { refinements: ShopCategory[]; popularRefinements: ShopCategory[] };
        /** The shopping key of `categoryPage`. */
        shoppingKey?: string;
        screenLink?: ScreenLink;
      }
    | undefined;
};

export type StoreRoutes = ProductRoutes & {
  StoreDetails: undefined;
  StoreSavings: { currentTab?: BrowsingTab } | undefined;
};

/** The screens for choosing a store, above the tabs. */
export type StoreSearchRoutes = {
  StoreSearch: object | undefined;
  /** The stores that have a product. */
  NearbyStores: { productInfo: ProductInfo };
  StoreDetailsInfo: { storeInfo: StoreRecord };
  StoreDetails: undefined;
};

export type VehicleRoutes = GarageRoutes;

export type AccountRoutes = ProductRoutes & {
  Account: undefined;
  /** As a modal it has a close button instead of a back button. */
  Rewards: { isModal?: boolean } | undefined;
  RewardsActivity: { isModal?: boolean };
  RewardsActivitySummary: { reward: RewardsActivityLine; isModal: boolean };
  Profile: undefined;
  TrackOrder: undefined;
  OrderHistory: undefined;
  OrderDetails: OrderDetailsRouteParams;
  Warranty: undefined;
  WarrantyDetails: { warranty: WarrantyRecord };
  AccountDeletionNavigator: undefined;
};

/**
 * A tab and a screen in it. Without `initial: false`, a tab that is opened for the first time would have no first screen to
 * go back to.
 */
type TabParams<Routes extends object, First extends keyof Routes> =
  | { screen: First; params?: Routes[First]; initial?: boolean }
  | {
      [Name in Exclude<keyof Routes, First>]: { screen: Name; params: Routes[Name]; initial: false };
    }[Exclude<keyof Routes, First>]
  | undefined;

export type TabRoutes = {
  HomeTab: TabParams<HomeRoutes, 'Home'>;
  ShopTab: TabParams<ShopRoutes, 'Shop'>;
  StoreTab: TabParams<StoreRoutes, 'StoreDetails'>;
  VehicleTab: TabParams<VehicleRoutes, 'Vehicle'>;
  AccountTab: TabParams<AccountRoutes, 'Account'>;
};

/** The tabs of the cart. */
export type CartTabRoutes = { CartTab: undefined; SavedForLater: undefined };

type FullModalRoutes = {
  YMMEModal: NavigatorScreenParams<YMMERoutes>;
  YMMEAcesModal: undefined;
  LicensePlateLookupModal: undefined;
  SearchModal: { searchTerm?: string; searchText?: string; currentTab?: BrowsingTab } | undefined;
  BarcodeScannerModal: { isVinScan?: boolean; currentTab?: BrowsingTab } | undefined;
  AddVinManuallyModal: undefined;
  /** The cart. */
  PurchaseModal: NavigatorScreenParams<{ Cart: NavigatorScreenParams<CartTabRoutes> }> | undefined;
  CheckoutModal: NavigatorScreenParams<CheckoutRoutes> | undefined;
  /** For an unknown link, whose path is in `route.path`. */
  NotFound: undefined;
  FirstTime: undefined;
  Notification: undefined;
};

type ModalRoutes = {
  StandaloneRewardsNavigator: NavigatorScreenParams<StandaloneRewardsRoutes>;
  StreamlinedLogin: NavigatorScreenParams<StreamlinedRoutes> | undefined;
  DealsNavigator: NavigatorScreenParams<DealRoutes>;
  SignInModal: LoginRouteParams | undefined;
  SignUpModal: LoginRouteParams | undefined;
  StreamlinedLoginModal: LoginRouteParams | undefined;
  CustomizeItemView: { skuUrl: string };
  PayPalModal: PayPalRouteParams;
  RegistrationCompletedModal: { firstName?: string } | undefined;
  AddNewGiftCard: AddNewGiftCardRouteParams;
  /** Use `openInAppBrowser` to open it. */
  WebViewModal: {
    source: string | WebViewSource | (() => Promise<WebViewSource>);
    startInLoadingState?: boolean;
  };
  /** Only a link may open it without naming a screen. */
  StoreSearchModal:
    | (NavigatorScreenParams<StoreSearchRoutes> & { initialRoute?: keyof StoreSearchRoutes })
    | undefined;
  OrderConfirmationModal: OrderConfirmationRouteParams;
  SubmitReviewModal: { productInfo: ReviewedProduct };
  CustomerLookupModal: CustomerLookupRouteParams;
  PhotoPreviewModalNavigator: NavigatorScreenParams<PreviewRoutes> & Preview;
  AndroidVideoScreenModal: { videoUri: string };
  RewardsBenefitsModal: undefined;
  FilterModals: NavigatorScreenParams<FilterRoutes>;
};

type BottomSheetRoutes = {
  AddVehicleBottomSheet: undefined;
  ContactUsBottomSheet: undefined;
  RewardsActivityInfoBottomSheet: undefined;
  BopusPickupInstruction: { barcodeText: string };
  ReceiptBarcode: ReceiptBarcodeRouteParams;
  CoreDepositDetails: undefined;
  BarcodeScannerBottomSheet: {
    vehicleResults: VehicleMatch[];
    onPressSelectedVehicle: (vehicle: VehicleMatch) => void;
  };
  ReviewFilterBottomSheet: {
    selectedReviewFilters: readonly StarFilterOption[];
    onFilterDone: (filters: StarFilterOption[]) => void;
  };
  ChangeOrderTypeBottomSheet: {
    item: CartItem;
    onSelectedOrderType: (option: SkuFulfillmentOption, item: CartItem) => void;
  };
  AdditionalInfoBottomSheet: { product: Pick<ProductDetails, 'note' | 'location' | 'application'> };
  ProductFinderBottomSheet: { title: string; body: string };
  RewardsInfoBottomSheet: undefined;
  AddRewardsBottomSheet: AddRewardsRouteParams;
  LinkRewardsBottomSheet: undefined;
  CustomerLookupBottomSheet: undefined;
  SFLGuestUserBottomSheet: { saveForLaterItemSku: string };
  SpendToEarnBottomSheet: undefined;
  FullSpecificationBottomSheet: { header: string; description: string; warningMessage: string };
  QuantityCartButtonBottomSheet: {
    initialValue: number;
    maxQuantity?: number;
    onValueChange: (quantity: number) => void;
  };
  SignInSignUpRewards: undefined;
  SddTextUpdateBottomSheet: undefined;
  RewardsTermsAndConditions: undefined;
  /** `openedFor` is the shopping key at the time when the part was added. */
  MiniCart: { product: CartProduct; openedFor: string };
  BonusRewardsBottomSheet: { title: string; content: string };
};

export type RootRoutes = { Tab: NavigatorScreenParams<TabRoutes> | undefined } & FullModalRoutes &
  ModalRoutes &
  BottomSheetRoutes;

export type { BottomSheetRoutes, FullModalRoutes, ModalRoutes };

/** The props of a screen in a tab or in another nested stack. It can also open the screens above the tabs. */
export type InnerScreenProps<
  Routes extends ParamListBase,
  Name extends keyof Routes & string = keyof Routes & string,
> = CompositeScreenProps<StackScreenProps<Routes, Name>, StackScreenProps<RootRoutes>>;

declare global {
  namespace ReactNavigation {
    // The routes for `useNavigation()` and links. Tabs can be opened from anywhere, even from modals. So can the cart, as the
    // checkout goes back to it.
    interface RootParamList extends RootRoutes, TabRoutes {
      Cart: undefined;
    }
  }
}
