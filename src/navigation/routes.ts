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

/**
 * What each route takes. Everyone opens a screen by its name, checked against this table; only the registry beside it
 * knows the screens themselves.
 */

/** What every way into signing in or registering passes on. */
export interface LoginRouteParams {
  analyticsLinkName?: string;
  /** The screen that the customer comes from. */
  screenInfoType?: ScreenInfo;
  loginInteractionMethod?: string;
  /** How many screens close after a successful sign-in. */
  numberOfScreensToGoBack?: number;
  saveForLaterItemSku?: string;
}

/** The four tabs in which products can be browsed. */
export type BrowsingTab = 'HomeTab' | 'ShopTab' | 'StoreTab' | 'AccountTab';

/** How the customer came to a product, for the reports. */
interface FindingMethod {
  productFindingMethod?: string;
  productFindingMethodLocation?: string;
}

/** The screens for browsing products, which each tab but the garage has in its own stack. */
export type ProductRoutes = {
  Shelf: FindingMethod & {
    seoUrl: string;
    /** Two shelves in one stack are told apart by it. */
    title?: string;
    searchTerm?: string;
    searchType?: string;
    /** From the first level of the categories down to this one. */
    shopCategories?: ShopCategory[];
    animationEnabled?: boolean;
    showSearchBar?: boolean;
  };
  ProductDetails: FindingMethod & {
    /** Two product pages in one stack are told apart by it. Only links come without. */
    skuNumber?: string;
    seoUrl?: string;
    productId?: string;
    title?: string;
    /** The picture that the customer has pressed: it's there before the product is. */
    imageUrl?: string;
    /** The number that was searched for, if it is that of the part which this one replaces. */
    crossReference?: string;
    ratings?: ProductRatingSummary;
    /** Whether to keep the place of the next-day badge, which comes late. Most parts have one. */
    nddAvailable?: boolean;
    /** From a scan, which has looked it up already. */
    product?: ProductDetails;
    productBarcode?: string;
    searchType?: string;
    customLinkName?: string;
    productRecommendationTypeList?: string[];
    /** The stack gives it. */
    currentTab?: BrowsingTab;
    fadeIn?: boolean;
    /** It was opened out of this half of the cart, and leads back there. */
    cartTab?: keyof CartTabRoutes;
  };
  SearchResults: {
    /** Two lists in one stack are told apart by it. */
    title: string;
    searchTerm?: string;
    searchType?: string;
    /** The part types that the search has found, and how many. */
    categories?: SearchCategory[];
    searchResultCount?: number;
    /** Asks for the part types of the term when it opens. */
    keywordSearchVisual?: boolean;
    fadeIn?: boolean;
    /** The stack gives it. */
    currentTab?: BrowsingTab;
  };
  ProductSearchResults: FindingMethod & { title: string; searchTerm: string; searchType?: string };
  ReviewDetails: {
    productInfo: ReviewedProduct;
    ratings: ProductRatingSummary | null;
    /** Already chosen when it opens. */
    filters: StarFilterOption[];
  };
};

export type HomeRoutes = ProductRoutes & {
  /** Opens the route of that name on top of it. */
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
        /** What `categoryPage` was read for. */
        shoppingKey?: string;
        screenLink?: ScreenLink;
      }
    | undefined;
};

export type StoreRoutes = ProductRoutes & {
  StoreDetails: undefined;
  StoreSavings: { currentTab?: BrowsingTab } | undefined;
};

/** Choosing a store, above the tabs. */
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
  /** An X closes it where it stands above everything else. */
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
 * A tab, and a screen in it. `initial: false` puts the tab's first screen beneath any other: a tab that was never opened
 * before would otherwise have no way back to it.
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

/** The two halves of the cart. */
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
  /** A link that the app doesn't know. The container puts the link's path on the route. */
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
  /** `openInAppBrowser` opens it. */
  WebViewModal: {
    source: string | WebViewSource | (() => Promise<WebViewSource>);
    startInLoadingState?: boolean;
  };
  /** Everyone names the screen in it. Only a link comes without. */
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
  /** `openedFor`: the shopping key with which the part was added. */
  MiniCart: { product: CartProduct; openedFor: string };
  BonusRewardsBottomSheet: { title: string; content: string };
};

export type RootRoutes = { Tab: NavigatorScreenParams<TabRoutes> | undefined } & FullModalRoutes &
  ModalRoutes &
  BottomSheetRoutes;

export type { BottomSheetRoutes, FullModalRoutes, ModalRoutes };

/** Of a screen in a tab, or in another stack of its own: it also opens whatever stands above all of them. */
export type InnerScreenProps<
  Routes extends ParamListBase,
  Name extends keyof Routes & string = keyof Routes & string,
> = CompositeScreenProps<StackScreenProps<Routes, Name>, StackScreenProps<RootRoutes>>;

declare global {
  namespace ReactNavigation {
    // What `useNavigation()` and links may open. The tabs can be opened by name from anywhere, modals included; so can the
    // cart's own screen, to which checkout goes back.
    interface RootParamList extends RootRoutes, TabRoutes {
      Cart: undefined;
    }
  }
}
