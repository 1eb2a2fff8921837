/*
 * Fetches one page of products for a search term and brings the replies of two services into the
 * same shape. The request goes through postSearch, which repeats it for landing pages. The reply
 * then either ends as a redirect or is mapped by the mapper of the current service, after which
 * part numbers and visual categories are adjusted. Failures are reported and thrown again.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { trackServiceCall, trackServiceFailure } from '@/analytics/reporting/serviceCalls';
import { isAces } from '@/core/configuration/isAces';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { required } from '@/core/http/required';
import { postQuery } from '@/core/http/requests';
import { getState } from '@/core/store/storeAccess';
import { splitRefinementUrl } from '@/features/catalogue/api/refinementUrl';
import { mapShelfItemResponseRA } from '@/features/catalogue/api/shelfMappers';
import type { ProductListResults, VisualCategory } from '@/features/catalogue/state/productRecords';
import { SORTING_OPTIONS } from '@/features/catalogue/state/sortingOptions';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { mapShelfItemResponseAces } from './acesProductMapper';
import { getSearchBody, isLandingPage } from './searchBody';
import type { AcesResults, DiscoveryResults, ProductSearchReply, SearchRedirect } from './wire';

/**
 * One search is passed unchanged through the request and the mapping, so both see the same page
 * and options.
 */
interface ProductSearch {
  searchTerm: string;
  pageNumber?: number;
  /** Contains the filters. */
  refinementUrl?: string;
  /** An index in `SORTING_OPTIONS`. */
  sortIndex?: number;
  /** Also waits for prices, availability and ratings. */
  fetchSkuDetails?: boolean;
}

/** Splits "recently-added-desc" into "recently-added" and "desc". */
function getSortObjectFromString(value: string) {
  // The last hyphen is the separator, since the field name may contain hyphens itself. The value
  // needs at least one: with none, the index is -1 and the name would lose its last letter.
  const end = value.lastIndexOf('-');
  return { sortFieldName: value.slice(0, end), sortOrder: value.slice(end + 1) };
}

async function postSearch<Results>({
  searchTerm,
  pageNumber = 1,
  refinementUrl = '',
  sortIndex = 0,
}: ProductSearch) {
  const url = isAces() ? URLBuilderNew.getSearchProductsAcesUrl() : URLBuilderRA.getSearchProducts();
  // Index 0, the default, sends no sort at all and leaves the order to the service. An index past
  // the end of the options does the same.
  const sort = sortIndex > 0 ? SORTING_OPTIONS[sortIndex] : undefined;
  const body = {
    ...getSearchBody(searchTerm, pageNumber),
    sort: sort && getSortObjectFromString(sort.value),
    facet: splitRefinementUrl(refinementUrl).query.facet,
  };
  const reply = await postQuery<ProductSearchReply<Results>>(url, body);
  if (!isLandingPage(reply.redirectUrl)) return reply;
  // The redirectUrl is cleared after the spread, so that fetchSearchItems reads this reply as
  // results. If the landing page address stayed, toRedirect would return it and the products would
  // be lost.
  return {
    ...(await postQuery<typeof reply>(url, { ...body, deviceType: 'app' })),
    redirectUrl: undefined,
  };
}

/** Leaves out the part type that was searched for, because the title of the list names it already. */
function trimVisualCategories(categories: VisualCategory[] = [], searchTerm: string): VisualCategory[] {
  const [first, ...others] = categories;
  // Only the first category is compared, by its group name if it has one. For the search "brake
  // pads", a first category "Brake Pads" is dropped, but the same name in second place stays. A
  // category without a name never matches, so the list is then returned whole.
  const name = first?.partGroupName ?? first?.partTypeName;
  return name?.toLowerCase() === searchTerm.toLowerCase() ? others : categories;
}

/**
 * Adds what the discovery mapper needs besides the results: the catalogue id of the default
 * vehicle, if there is one, and whether this is the first page. The service calls its visual
 * categories partTypeRecords, so they are renamed here to match the other service.
 */
async function mapDiscovery(results: DiscoveryResults, { pageNumber, fetchSkuDetails }: ProductSearch) {
  const vehicleId = getDefaultVehicle(getState())?.catalogVehicleId;
  const mappingOptions = { vehicleId, fetchSkuDetails, initialLoad: pageNumber === 1 };
  return {
    ...(await mapShelfItemResponseRA({ ...mappingOptions, categoryProducts: results })),
    visualCategories: results.partTypeRecords,
  };
}

/**
 * Picks the redirect fields out of a larger reply. A missing or empty address means that there is
 * no redirect, even if the other fields are set.
 */
const toRedirect = ({ redirectUrl, redirectPageType, oemPartNumber }: Partial<SearchRedirect>) =>
  redirectUrl ? { redirectUrl, redirectPageType, oemPartNumber } : undefined;

/** Searches for products, page by page. The result may be a redirect instead. */
export async function fetchSearchItems(
  search: ProductSearch,
): Promise<SearchRedirect | { searchResults: ProductListResults }> {
  trackServiceCall('search_products', 'started');
  try {
    // Which service answers is known only at run time, so the results are typed as both shapes at
    // once and either mapper accepts them.
    const reply = await postSearch<AcesResults & DiscoveryResults>(search);
    const redirect = toRedirect(reply);
    // Must come before the results are required, because a redirect is sent instead of them.
    if (redirect) return redirect;
    const results = required(reply.searchResults, 'products');
    const page = isAces()
      ? await mapShelfItemResponseAces(results, search.fetchSkuDetails)
      : await mapDiscovery(results, search);
    const visualCategories = trimVisualCategories(page.visualCategories, search.searchTerm);
    // The reply may have a single number for all products.
    const productList = page.productList.map((product) => ({
      ...product,
      oemPartNumber: product.oemPartNumber || (reply.oemPartNumber ?? ''),
    }));
    // The adjusted lists come after the spread, or those of the page would overwrite them.
    const searchResults = { ...page, productList, visualCategories };
    trackServiceCall('search_products', 'successful', searchResults);
    return { searchResults };
  } catch (error) {
    trackServiceFailure('search_products', error);
    notifyAboutError(error);
    throw error;
  }
}
