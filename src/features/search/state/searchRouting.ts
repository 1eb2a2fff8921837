import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import { ProductFindingMethod, ProductFindingMethodLocation } from '@/analytics/payloads/productFinding';
import { trackSearch } from '@/analytics/screens/trackSearch';
import { PDP_URL_REGEX } from '@/core/constants';
import { fetchShelfItems } from '@/features/catalogue/api/catalogueApi';
import { getSkuFromPDPUrl } from '@/navigation/links/getSkuFromPDPUrl';
import { getCategoriesFromRedirect } from '../api/getCategoriesFromRedirect';
import {
  type Destination,
  isCustomerWaiting,
  navigateToPDP,
  navigateToSearchResults,
  navigateToShelf,
} from './openSearchResult';
import type { SearchCategory, SearchOrigin, SearchResponse } from './searchRecords';

export interface CategorySearch extends Destination {
  payload: SearchOrigin & { productList: SearchCategory[]; searchText: string; count: number };
  useFadeAnimation?: boolean;
}

/** Opens the categories found by a search. For a single category, opens its shelf or its only product. */
export async function handleCategorySearch({
  payload,
  useFadeAnimation = false,
  ...to
}: CategorySearch): Promise<void> {
  const { productList, searchText, count, searchType } = payload;
  if (isCustomerWaiting(to)) trackSearch(payload);
  const [category, ...others] = productList;
  if (!category || others.length > 0) {
    navigateToSearchResults({
      payload: {
        title: searchText,
        categories: productList,
        searchResultCount: count,
        searchType,
        searchTerm: searchText,
        fadeIn: useFadeAnimation,
      },
      ...to,
    });
    return;
  }
  const { label, refinementUrl } = category;
  const shelf = await fetchShelfItems({ refinementUrl, productListKey: refinementUrl, pageNumber: 1 });
  const product = shelf?.resultCount === 1 ? shelf.productList[0] : undefined;
  if (product) {
    const { id: productId, skuNumber, seoUrl } = product;
    navigateToPDP({ payload: { productId, skuNumber, seoUrl, fadeIn: useFadeAnimation }, ...to });
  } else
    navigateToShelf({
      payload: { title: label, seoUrl: refinementUrl, animationEnabled: !useFadeAnimation },
      ...to,
    });
}

interface SearchResponseOptions extends Destination {
  response: SearchResponse;
  analyticsData?: SearchOrigin;
}

/** Opens the result of a search for part types. */
export async function sendLinkFromSearchResponse({
  response,
  analyticsData,
  ...to
}: SearchResponseOptions): Promise<void> {
  const { searchText, productId, skuNumber, seoUrl, shelfUrl, products } = response;
  // A results screen also searches again for another vehicle. That doesn't count as a search by the customer.
  if (!to.replaceRoute) void logAppsFlyerEvent('af_search', { af_search_string: searchText });
  if (seoUrl && productId && skuNumber)
    navigateToPDP({ payload: { productId, skuNumber, seoUrl, ...analyticsData }, ...to });
  else if (shelfUrl) {
    const payload = { title: searchText, seoUrl: shelfUrl, searchTerm: searchText, ...analyticsData };
    navigateToShelf({ payload, ...to });
  } else {
    const { list: productList = [], count = 0 } = products ?? {};
    await handleCategorySearch({ payload: { productList, searchText, count, ...analyticsData }, ...to });
  }
}

interface SearchRedirectOptions extends Pick<Destination, 'replaceRoute'> {
  redirectUrl: string;
  crossReference?: string;
  searchText: string;
  searchType?: string;
}

/** Opens the page that a search redirects to, and replaces the search results with it. */
export async function handleSearchRedirect({
  redirectUrl: seoUrl,
  crossReference,
  searchText,
  searchType,
  replaceRoute,
}: SearchRedirectOptions): Promise<void> {
  if (PDP_URL_REGEX.test(seoUrl)) {
    const skuNumber = getSkuFromPDPUrl(seoUrl);
    const payload = { productId: searchText, skuNumber, seoUrl, crossReference, fadeIn: true };
    navigateToPDP({ payload, replaceRoute });
    return;
  }
  const origin = {
    searchType,
    productFindingMethod: ProductFindingMethod.InternalSearch,
    productFindingMethodLocation: ProductFindingMethodLocation.InternalSearch,
  };
  const { categories } = await getCategoriesFromRedirect(seoUrl);
  if (categories) {
    const { list: productList, count } = categories;
    const payload = { productList, searchText, count, ...origin };
    await handleCategorySearch({ payload, useFadeAnimation: true, replaceRoute });
  } else {
    const payload = { title: searchText, seoUrl, searchTerm: searchText, animationEnabled: false, ...origin };
    navigateToShelf({ payload, replaceRoute });
  }
}
