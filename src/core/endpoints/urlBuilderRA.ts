/*
 * Gives the addresses of two groups of services: product discovery under
 * `/external/product-discovery`, and browsing, cart, account and orders under `/ecomm/b2c`. The
 * builders return paths from the root, without a host. They don't add `defaultRAParams` either:
 * the caller merges these into its request, with its own parameters last so that they win. Lists
 * of SKUs arrive as one joined text, unlike the array that
 * `URLBuilderNew.getFulfillmentOptionsUrl` takes.
 */
import { segment, withQuery, type Query } from './urlParts';

/** Sent with every request to the product-discovery service. The caller's parameters override them. */
export const defaultRAParams = { country: 'USA', salesChannel: 'ECOMM', customerType: 'B2C' } as const;

/**
 * Paths of the product-discovery service, and of some services for cart, account and orders. `URLBuilderNew` has the
 * others.
 */
export const URLBuilderRA = {
  defaultRAParams,

  // Product discovery
  getShopCategoriesUrl: () => '/external/product-discovery/browse-search/v1/navigation-menus',
  getPageTypeUrl: () => '/external/product-discovery/browse-search/v1/page-types',
  getProductShelfItems: () => '/external/product-discovery/browse-search/v1/product-shelves',
  getBrandShelfItems: () => '/external/product-discovery/browse-search/v1/brand-shelves',
  getCategories: () => '/external/product-discovery/browse-search/v1/categories',
  getProductDetailsUrl: () => '/external/product-discovery/product/v1/products',
  getSearchPartTypes: () => '/external/product-discovery/browse-search/v1/part-types/search',
  getSearchProducts: () => '/external/product-discovery/browse-search/v1/products/search',
  getSearchSuggestionsUrl: () => '/external/product-discovery/autocomplete/v1/suggestions',
  getYmmeYearUrl: () => '/external/product-discovery/vehicle-identification/v1/vehicle-years',
  getYmmeMakeUrl: () => '/external/product-discovery/vehicle-identification/v1/vehicle-makes',
  getYmmeModelUrl: () => '/external/product-discovery/vehicle-identification/v1/vehicle-models',
  getYmmeEngineUrl: () => '/external/product-discovery/vehicle-identification/v1/vehicle-engines',
  getVINDecoderUrl: () => '/external/product-discovery/vehicle-identification/v1/vehicles',

  // Browse, SKUs and cart. `skuIds` are joined by commas.
  getPopularShopCategoriesUrl: () => '/ecomm/b2c/v2/browse/top-nav',
  getShopCategoryProducts: () => '/ecomm/b2c/v2/browse/category-products',
  // The whole list counts as one segment: `11,22,33` keeps its commas, while a slash in it would
  // become `%2F`.
  getSkuDetailsUrl: (skuIds: string) => `/ecomm/b2c/v3/browse/sku/details/${segment(skuIds)}`,
  getSkuPriceAvailability: (skuIds: string) =>
    `/ecomm/b2c/browse/v3/skus/price-availability/${segment(skuIds)}`,
  getSkuDeals: (skuIds: string) => `/ecomm/b2c/browse/v3/deal/details/${segment(skuIds)}`,
  getCartItemAvailability: (skuIds: string) => `/ecomm/b2c/browse/v2/sku/availability/${segment(skuIds)}`,
  getCompleteTheJobItemsUrl: (query: Query) =>
    withQuery('/ecomm/b2c/v2/browse/affinity/related-parts', query),
  postItemToCartUrl: () => '/ecomm/b2c/order/v4/item',
  postItemsToCartUrl: () => '/ecomm/b2c/order/v4/items',
  // The same path as `postItemToCartUrl`, so the request's method or body has to tell a change
  // from an addition.
  updateItemUrl: () => '/ecomm/b2c/order/v4/item',
  getDeliveryInfo: () => '/ecomm/b2c/order/v4/availability',
  // Without a query, or with one whose values are all null or undefined, the path comes back with
  // no `?`.
  getOrderDetails: (query?: Query) => withQuery('/ecomm/b2c/order/v4/details', query),
  // `URLBuilderNew.newUserVehiclesUrl` returns this path too, so a new version of it concerns both
  // places.
  getAddNewYmmeUrl: () => '/ecomm/b2c/v2/currentUser/vehicles',

  // Account and orders
  accountExistenceInformationUrl: () => '/ecomm/b2c/v1/currentUser/accountExistenceInformation',
  getOTPUrl: () => '/ecomm/b2c/v1/currentUser/dynamic-credential',
  resetPasswordUrl: () => '/ecomm/b2c/v1/currentUser/resetPassword',
  getUserOrders: () => '/ecomm/b2c/v2/currentUser/orders',
} as const;
