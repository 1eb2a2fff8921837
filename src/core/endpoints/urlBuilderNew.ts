/*
 * Builds the addresses that requests and web pages use, and sends nothing itself. Ids pass through
 * `segment` and whole parameter objects through `withQuery`, so callers hand over raw values: an
 * id encoded beforehand would have its percent signs encoded again. The entries are functions,
 * except `geoSearchUrl`, a plain text that is read without a call. Hosts come from getters of
 * `ServiceModuleBridge` at the moment of the call, so no host is fixed when the module loads.
 */
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { segment, withQuery, type Query } from './urlParts';

/**
 * `segment` turns ids into text, so 7 and '7' give the same path. An empty text is accepted too
 * and leaves an empty segment, such as `/orders/`, so the caller has to make sure there is an id.
 */
type Id = string | number;

/** The vehicle catalogue has its own host. */
const aces = (path: string) => `${ServiceModuleBridge.acesApiUrl}${path}`;

/**
 * The URLs of the e-commerce API (paths on the web site), of the vehicle catalogue and of web pages (full URLs). If an
 * operation has two URLs, the caller chooses one by a feature flag.
 */
export const URLBuilderNew = {
  // Session, account and configuration
  getStartSessionUrl: () => '/ecomm/b2c/v1/utility/startSession',
  // The path carries two versions, `v1` before `currentUser` and `v2` after it; the suffix of the
  // name matches the second.
  getLoginUserV2: () => '/ecomm/b2c/v1/currentUser/v2/loginUser',
  getLogoutUrl: () => '/ecomm/b2c/v1/currentUser/logout',
  /** The page header; the customer's details are at `getCurrentUserUrl`. */
  getUserDetailsUrl: () => '/ecomm/b2c/v2/page/header',
  getUserDetailsUrlV3: () => '/ecomm/b2c/v3/page/header',
  getCurrentUserUrl: () => '/ecomm/b2c/v1/currentUser',
  getStatesUrl: () => '/ecomm/b2c/v1/utility/states',
  getRewardsUrl: () => '/ecomm/b2c/v1/currentUser/rewards',
  getRewardsDetailUrl: (rewardsId: Id) => `/ecomm/b2c/v1/currentUser/rewards/${segment(rewardsId)}`,
  loyaltyAcknowledgement: () => '/ecomm/b2c/v1/currentUser/rewards/acknowledge',
  getCreateRewardsAccountUrl: () => '/ecomm/b2c/v1/currentUser/createRewardAccount',
  validateRewardsAccount: () => '/ecomm/b2c/v1/currentUser/rewards/validateRewardsAccount',
  validateSecurityQuestion: () => '/ecomm/b2c/v1/currentUser/rewards/validateSecurityQuestion',
  postCustomerLookup: () => '/ecomm/b2c/customer/v1/search',
  getGlobalConfigUrl: () => '/ecomm/b2c/v1/globalConfigs/siteGlobalConfigs',
  getMaintenanceBreakHealthCheck: () => '/robots.txt',

  // Pages of the web site. "signIn" and "signin" are different pages.
  getSignIn: () => `${ServiceModuleBridge.kvUrl}/signIn`,
  // A full URL, as `kvUrl` supplies the scheme and host. The slash is written here, so a `kvUrl`
  // that ends in one would give `//create`.
  getSignUp: () => `${ServiceModuleBridge.kvUrl}/create`,
  getNewSignIn: () => `${ServiceModuleBridge.kvUrl}/signin`,

  // Garage
  userVehiclesUrl: () => '/ecomm/b2c/v1/currentUser/vehicles',
  newUserVehiclesUrl: () => '/ecomm/b2c/v2/currentUser/vehicles',
  removeVehicleUrl: (vehicleId: Id) => `/ecomm/b2c/v1/currentUser/vehicles/${segment(vehicleId)}`,
  newRemoveVehicleUrl: (vehicleId: Id) => `/ecomm/b2c/v2/currentUser/vehicles/${segment(vehicleId)}`,
  updatePreferredVehicleUrl: () => '/ecomm/b2c/v1/ymme/updatePreferredVehicle',
  updatePreferredVehicleV2Url: () => '/ecomm/b2c/v2/ymme/updatePreferredVehicle',
  editVehicleUrl: () => '/ecomm/b2c/v1/currentUser/vehicle',
  addNewYmmeAcesUrl: () => '/ecomm/b2c/v3/currentUser/vehicles',
  getAcesVehicleDecoderUrl: () => '/ecomm/b2c/v2/currentUser/vehicles/vehicleDecoder',
  userVehicleRepairGuideUrl: (vehicleId: Id) =>
    `/ecomm/b2c/v1/currentUser/vehicleRepairGuide/${segment(vehicleId)}`,
  userVehicleRepairGuideDetailsUrl: (pageId: Id) =>
    `/ecomm/b2c/v1/currentUser/repairGuideChapterInfo/${segment(pageId)}`,
  /** The braces aren't a placeholder: the service reads the vehicle from the query. */
  getMaintenanceIntervalUrl: () => '/ecomm/b2c/v1/currentUser/vehicles/{vehicleId}/maintenanceInterval',
  getVehicleServicesHistoryUrl: (vehicleId: Id) =>
    `/ecomm/b2c/v1/currentUser/vehicles/${segment(vehicleId)}/serviceHistory`,
  // Here `serviceHistory` follows `vehicles` directly, where the neighbours have the vehicle's id.
  // The path therefore names neither the vehicle nor the entry, and adding and editing share it.
  addOrEditServiceUrl: () => '/ecomm/b2c/v1/currentUser/vehicles/serviceHistory',
  // Both ids have the same type, so swapped arguments would still compile. Vehicle 7 and service 9
  // give `vehicles/7/serviceHistory/9`. The slash between them comes from the template, as one
  // inside an id becomes `%2F`.
  removeServiceHistoryItemUrl: (vehicleId: Id, serviceId: Id) =>
    `/ecomm/b2c/v1/currentUser/vehicles/${segment(vehicleId)}/serviceHistory/${segment(serviceId)}`,
  /** So far only the local back end has the two URLs for recalls. */
  getVehicleRecallsUrl: (vehicleId: Id) => `/ecomm/b2c/v1/currentUser/vehicles/${segment(vehicleId)}/recalls`,
  getVehicleRecallDetailsUrl: (vehicleId: Id, recallId: Id) =>
    `/ecomm/b2c/v1/currentUser/vehicles/${segment(vehicleId)}/recalls/${segment(recallId)}`,
  getCarSpecificationCategoryUrl: (vehicleId: Id) =>
    `/ecomm/b2c/v1/currentUser/vehicles/${segment(vehicleId)}/specifications/categories`,
  getCarSpecificationDetailsUrl: (vehicleId: Id, specificationId: Id) =>
    `/ecomm/b2c/v1/currentUser/vehicles/${segment(vehicleId)}/specifications/${segment(specificationId)}`,
  getComponentsLocationUrl: (vehicleId: Id) =>
    `/ecomm/b2c/v1/currentUser/vehicles/${segment(vehicleId)}/componentLocation/landing`,
  getComponentLocationDetailsUrl: (vehicleId: Id, componentId: Id) =>
    `/ecomm/b2c/v1/currentUser/vehicles/${segment(vehicleId)}/componentLocation/details/${segment(componentId)}`,

  // Vehicle catalogue
  getYmmeAcesTypesUrl: () =>
    aces('/sls/pd/product-discovery-vehicle-configuration-lookup-bs/v1/vehicle-types'),
  getYmmeAcesYearsUrl: () =>
    aces('/sls/pd/product-discovery-vehicle-configuration-lookup-bs/v1/vehicle-years'),
  getYmmeAcesMakesUrl: () =>
    aces('/sls/pd/product-discovery-vehicle-configuration-lookup-bs/v1/vehicle-makes'),
  getYmmeAcesModelsUrl: () =>
    aces('/sls/pd/product-discovery-vehicle-configuration-lookup-bs/v1/vehicle-models'),
  getYmmeAcesSubModelsUrl: () =>
    aces('/sls/pd/product-discovery-vehicle-configuration-lookup-bs/v1/vehicle-submodels'),
  getYmmeAcesEnginesUrl: () =>
    aces('/sls/pd/product-discovery-vehicle-configuration-lookup-bs/v1/vehicle-engines'),

  // Catalogue, product and search
  getShopCategoriesAcesUrl: () => aces('/sls/pd/product-navigation-search/v1/browse-categories'),
  getPageTypeAcesUrl: () => aces('/sls/b2c/product-discovery-seo-data-bs/v2/page-types'),
  getProductDetailsAcesUrl: () => aces('/sls/b2c/product-discovery-product-data/v1/products'),
  getDIYVideosAcesUrl: () => aces('/sls/b2c/product-discovery-product-data/v1/product-videos'),
  // `segment` also keeps a query value in one piece: `&` and `=` become `%26` and `%3D`, so
  // `1&a=2` can't add a parameter. A blank stays as it is, where `withQuery` would write `+`.
  getDIYVideos: (skuId: Id) => `/ecomm/b2c/v1/tvpage/info?skuId=${segment(skuId)}`,
  getSearchPartTypesAcesUrl: () => aces('/sls/pd/product-navigation-search/v1/part-types/search'),
  getSearchProductsAcesUrl: () => aces('/sls/b2c/product-discovery-browse-search-data/v1/products/search'),
  getACESSearchSuggestionsUrl: () => aces('/sls/pd/product-navigation-search/v1/auto-suggestions'),
  getSearchProductResult: () => '/ecomm/b2c/v1/browse/category-products',

  // Cart and saved items
  getCartInfo: () => '/ecomm/b2c/v1/order/mini-cart',
  // Without an order type the parameter stays, with no value: product 12 gives
  // `/ecomm/b2c/v1/order/item/12?order_type=`. The default is needed because `segment` would write
  // a missing value as the text `undefined`.
  removeItemFromCartUrl: (productId: Id, orderType: Id = '') =>
    `/ecomm/b2c/v1/order/item/${segment(productId)}?order_type=${segment(orderType)}`,
  removeItemFromCartOptimized: (productId: Id) => `/ecomm/b2c/order/v2/item/${segment(productId)}`,
  applyCoupon: () => '/ecomm/b2c/v1/coupons/claimCoupon',
  revokeCoupon: () => '/ecomm/b2c/v1/coupons/revokeCoupon',
  verifyCheckoutUrl: () => '/ecomm/b2c/v1/order/verifyForCheckout',
  getRewardsEligibilityUrl: () => '/ecomm/b2c/order/v2/rewards/eligibility',
  saveForLaterUrl: () => '/ecomm/b2c/order/v2/saved-order',
  // The ids are joined before they are encoded, as `segment` leaves commas alone: 11 and 22 become
  // `skus/11,22/fulfillment-options`. An empty list would leave an empty segment,
  // `skus//fulfillment-options`, so at least one id is needed.
  getFulfillmentOptionsUrl: (skuIds: readonly Id[]) =>
    `/ecomm/b2c/browse/v2/skus/${segment(skuIds.join(','))}/fulfillment-options`,

  // Checkout and payment
  orderAddressUrl: () => '/ecomm/b2c/v1/order/address',
  // An empty text is kept as `key=`, unlike null and undefined. As the keys are sorted, the order
  // of the fields in `query` doesn't change the address.
  verifyOrderAddressUrl: (query: Query) => withQuery('/ecomm/b2c/v1/utility/address/verify', query),
  shipmentOptionsUrl: () => '/ecomm/b2c/order/v2/shipment/options',
  // Both versions have `v2` in their path. They differ in one character, a hyphen here against the
  // slash of `shipment/options`.
  shipmentOptionsV2Url: () => '/ecomm/b2c/order/v2/shipment-options',
  chooseShippingOptionsUrl: () => '/ecomm/b2c/order/v2/shipment',
  getPaymentOptionsUrl: (salesChannel: string) =>
    `/ecomm/b2c/v1/order/payment/options?salesChannel=${segment(salesChannel)}`,
  getPaymentOrderUrl: () => '/ecomm/b2c/v1/order/payment',
  placeOrderCommitV3Url: () => '/ecomm/b2c/order/v3/commit',
  payPalLookupUrl: () => '/ecomm/b2c/v1/order/paypal/lookup',
  payPalAuthenticateUrl: () => '/ecomm/b2c/v1/order/paypal/authenticate',
  payPalClientTokenUrl: () => '/ecomm/b2c/order/v2/payment/client-token',
  checkRewardsIdUrl: (rewardsId: Id) => `/ecomm/b2c/v1/order/verifyRewardsId/${segment(rewardsId)}`,
  /** The payment processor's host. */
  getLittlePayUrl: () => ServiceModuleBridge.litleUrl,

  // Orders and warranties
  getTrackOrderDetails: () => '/ecomm/b2c/v1/order/lookup',
  // The id is encoded before the query is appended, so a `?` in it becomes `%3F` and the first
  // real `?` is the one `withQuery` writes. Order 7 with `{ b: 1, a: null }` gives `orders/7?b=1`,
  // and without a query just `orders/7`.
  getUserOrderDetails: (orderId: Id, query?: Query) =>
    withQuery(`/ecomm/b2c/v1/currentUser/orders/${segment(orderId)}`, query),
  getUserOrderDetailsV2: (orderId: Id, query?: Query) =>
    withQuery(`/ecomm/b2c/v2/currentUser/orders/${segment(orderId)}`, query),
  getUserOrdersV3: () => '/ecomm/b2c/v3/currentUser/orders',
  cancelOrder: (orderId: Id) => `/ecomm/b2c/v1/order/cancelOrder/${segment(orderId)}`,
  cancelShipment: (orderId: Id, shippingGroupId: Id) =>
    `/ecomm/b2c/v1/order/cancelOrderShippingGroup/${segment(orderId)}/${segment(shippingGroupId)}`,
  warranties: () => '/ecomm/b2c/v1/customers/warranties',

  // Stores
  getStoreSetUrl: () => '/ecomm/b2c/v1/store/preferredStore',
  getStoreDetailsUrl: (storeNumber: Id) => `/ecomm/b2c/v1/store/storeDetails/${segment(storeNumber)}`,
  getSisterStoresUrl: () => '/ecomm/b2c/v1/store/sisterStores',
  /** On the store locator's host. */
  geoSearchUrl: '/locations/geosearch',
} as const;
