/*
 * Loads page types and product lists of the catalogue, using the vehicle and store that the app's
 * state holds. A shelf needs its page type first, because the type supplies the paths for the
 * product request, while a brand goes straight to its products. The inner readers let errors
 * through, and the exported functions report them and return an empty object or null.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { isAces } from '@/core/configuration/isAces';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { required } from '@/core/http/required';
import { getRequest } from '@/core/http/requests';
import { withTimeout, OPTIONAL_TIMEOUT_MS } from '@/core/withTimeout';
import { dispatch, getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { setProductListState } from '../state/productListSlice';
import type { PageTypeResult, ProductListResults } from '../state/productRecords';
import { SORTING_OPTIONS } from '../state/sortingOptions';
import { splitRefinementUrl } from './refinementUrl';
import { mapShelfItemResponseRA } from './shelfMappers';
import type { CategoryProductsReply, PageTypesReply, ProductListReply } from './wire';

export interface PageTypeLookup {
  pageTypeResult?: PageTypeResult;
  redirectUrl?: string;
  redirectPageType?: string;
}

async function lookUpPageType(canonicalPath: string): Promise<PageTypeLookup> {
  // Both services are brought to the same shape: the vehicle catalogue has its type under
  // `acesPageTypeResult`, which is renamed below.
  if (!isAces()) return getRequest<PageTypesReply>(URLBuilderRA.getPageTypeUrl(), { canonicalPath });
  const { acesPageTypeResult, redirectUrl, redirectPageType } = await getRequest<PageTypesReply>(
    URLBuilderNew.getPageTypeAcesUrl(),
    { canonicalPath, country: 'USA', preview: false },
  );
  return { pageTypeResult: acesPageTypeResult, redirectUrl, redirectPageType };
}

/**
 * Anything can be thrown, so a value without a message is reported as text itself.
 */
const reportError = (what: string, error: unknown, extras?: Record<string, unknown>) =>
  notifyAboutError(`${what}${String((error as Error | undefined)?.message ?? error)}`, extras);

async function readPageType(path: string, productListKey: string): Promise<PageTypeLookup> {
  // With the slash removed, "/auto-parts/brakes/" is looked up as "/auto-parts/brakes".
  const lookup = await lookUpPageType(path.replace(/\/$/, '').trim());
  const { pageTypeResult, redirectUrl } = lookup;
  // A path that redirects leaves the stored list alone. The caller finds the target in the
  // returned lookup.
  if (!redirectUrl && pageTypeResult)
    dispatch(setProductListState({ productListKey, newState: { pageTypeResult } }));
  return lookup;
}

/**
 * Looks up the type of page that a path of the catalogue opens. The list stores the type, so that it isn't looked up
 * again. Empty after a failure.
 */
export async function fetchPageType(path: string, productListKey = path): Promise<PageTypeLookup> {
  try {
    return await readPageType(path, productListKey);
  } catch (error) {
    reportError('fetching page types error: ', error);
    return {};
  }
}

/** Additional content of a shelf. The shelf works without it. */
async function fetchCategoryProducts(seourl?: string): Promise<CategoryProductsReply | undefined> {
  try {
    const reply = getRequest<CategoryProductsReply>(URLBuilderRA.getShopCategoryProducts(), { seourl });
    // The `await` matters: without it, a rejection would bypass the catch below and make the whole
    // shelf fail.
    return await withTimeout(reply, { timeoutMs: OPTIONAL_TIMEOUT_MS });
  } catch (error) {
    notifyAboutError(error);
    return undefined;
  }
}

export interface ShelfItemsRequest {
  /** The path of a shelf or brand, with filters and sort order. */
  refinementUrl: string;
  productListKey: string;
  pageNumber?: number;
  /** Looked up if it is missing. */
  pageTypeResult?: PageTypeResult;
  /** An index in `SORTING_OPTIONS`. */
  sortIndex?: number;
  initialLoad?: boolean;
  fetchSkuDetails?: boolean;
}

/**
 * Every page without products returns this same object, so callers must not modify it or its
 * arrays.
 */
const noProducts: ProductListResults = {
  productList: [],
  resultCount: 0,
  mappedFilters: {},
  selectedFilters: [],
};

type ListQuery = Record<string, string | number | undefined>;

/**
 * Like `readProductShelf`, this returns an object whose keys are the mapper's own options, ready
 * to be spread into its argument.
 */
async function readBrandShelf(seoUrl: string, query: ListQuery) {
  const { brandShelfResults } = await getRequest<{ brandShelfResults?: ProductListReply }>(
    URLBuilderRA.getBrandShelfItems(),
    { ...URLBuilderRA.defaultRAParams, seoUrl, ...query },
  );
  return { categoryProducts: required(brandShelfResults, 'products') };
}

async function readProductShelf(path: string, pageType: PageTypeResult, query: ListQuery) {
  const { canonicalPath, taxonomyPath } = pageType;
  // "/brakes/b/red" gives "red", which is sent as "/b/red". Without "/b/" in the path this is
  // undefined, and the page type's own facet path is used.
  const facetPath = path.split('/b/', 2)[1];
  // Both requests run at once. The additional content resolves to undefined when it fails, so that
  // failure doesn't reject the pair.
  const [categoryProductResponse, { productShelfResults }] = await Promise.all([
    fetchCategoryProducts(canonicalPath),
    getRequest<{ productShelfResults?: ProductListReply }>(URLBuilderRA.getProductShelfItems(), {
      ...URLBuilderRA.defaultRAParams,
      canonicalPath,
      botEnabledFacetPath: facetPath === undefined ? pageType.botEnabledFacetPath : `/b/${facetPath}`,
      taxonomyPath,
      searchedKeyword: query.filterByKeyWord,
      ...query,
    }),
  ]);
  return { categoryProducts: required(productShelfResults, 'products'), categoryProductResponse };
}

/** Loads a page of a shelf. Null after a failure. */
export async function fetchShelfItems({
  refinementUrl,
  productListKey,
  pageNumber = 1,
  pageTypeResult,
  sortIndex = 0,
  initialLoad,
  fetchSkuDetails,
}: ShelfItemsRequest): Promise<ProductListResults | null> {
  try {
    const { path, query: refinement } = splitRefinementUrl(refinementUrl);
    // An index outside the list falls back to 'featured'.
    const sort = SORTING_OPTIONS[sortIndex]?.value ?? 'featured';
    const vehicleId = getDefaultVehicle(getState())?.catalogVehicleId;
    // An empty store ID becomes undefined, so that it counts as missing.
    const storeId = getStoreId(getState()) || undefined;
    // Parameters in the URL override these, except the chosen sort order.
    const query: ListQuery = { pageNumber, vehicleId, storeId, ...refinement };
    // 'featured' is never written to the query, so a sort order in the URL stays in force. Any
    // other choice replaces it.
    if (sort !== 'featured') query.sort = sort;
    const mappingOptions = { vehicleId, initialLoad, fetchSkuDetails };

    if (path.startsWith('/brands'))
      return await mapShelfItemResponseRA({ ...mappingOptions, ...(await readBrandShelf(path, query)) });
    // A caller that passes the type saves a request. Otherwise the lookup also stores it under
    // `productListKey`.
    const pageType = pageTypeResult ?? (await readPageType(path, productListKey)).pageTypeResult;
    // A category, a redirect without a type and an unknown page all end here with an empty list.
    // Null is kept for failures.
    if (pageType?.pageType !== 'ProductShelf') return noProducts;
    // Awaiting inside the try turns a failure of the mapping into null as well.
    return await mapShelfItemResponseRA({
      ...mappingOptions,
      ...(await readProductShelf(path, pageType, query)),
    });
  } catch (error) {
    reportError('Error in fetchShelfItems: ', error, { refinementUrl });
    return null;
  }
}
