/*
 * Turns a part type reply of either service into one SearchResponse. The two exported mappers only
 * rename the fields of their own record type to label, id and refinementUrl, then hand the list to
 * toResponse. That function decides between a list and a redirect, and may make a further lookup
 * for the redirect, so both mappers return promises.
 */
import { BRAND_URL_REGEX, PDP_URL_REGEX } from '@/core/constants';
import { PageType } from '@/features/catalogue/state/pageType';
import { getSkuFromPDPUrl } from '@/navigation/links/getSkuFromPDPUrl';
import type { CategoryList, SearchCategory, SearchResponse } from '../state/searchRecords';
import { getCategoriesFromRedirect } from './getCategoriesFromRedirect';
import type { PartTypesReply } from './wire';

async function toResponse(
  searchText: string,
  list: SearchCategory[] | undefined,
  { redirectUrl, searchResults }: PartTypesReply,
): Promise<SearchResponse> {
  // A missing list stays undefined, while an empty one still gives an object, such as { count: 0,
  // list: [] }. The count is the total the service reports, so it can be larger than the length of
  // the list.
  const products: CategoryList | undefined = list && {
    count: searchResults?.totalNumberOfRecords ?? 0,
    list,
  };
  const response = { searchText, productId: '', skuNumber: '', seoUrl: '', shelfUrl: '', products };
  if (!redirectUrl) return response;
  if (PDP_URL_REGEX.test(redirectUrl)) {
    const skuNumber = getSkuFromPDPUrl(redirectUrl);
    return { ...response, productId: searchText, skuNumber, seoUrl: redirectUrl, products: undefined };
  }
  if (BRAND_URL_REGEX.test(redirectUrl)) return { ...response, shelfUrl: redirectUrl };
  // Reached only by redirects that are neither a product page nor a brand page, because the
  // address alone does not tell what they lead to. Categories found here replace the list of the
  // reply.
  const { categories, pageTypeResult } = await getCategoriesFromRedirect(redirectUrl);
  if (categories) return { ...response, products: categories };
  const isShelf = pageTypeResult?.pageType === PageType.ProductShelf;
  // Other page types leave shelfUrl empty and keep the products of the reply.
  return { ...response, shelfUrl: isShelf ? redirectUrl : '' };
}

/** Maps a reply of the product discovery service, which is the older one. */
export const mapSearchProductTypesResponse = (searchText: string, reply: PartTypesReply) =>
  toResponse(
    searchText,
    reply.searchResults?.skuRecords?.map(
      ({ partTypeName = '', documentId = '', productCanonicalUrl = '' }) => ({
        label: partTypeName,
        id: documentId,
        refinementUrl: productCanonicalUrl,
      }),
    ),
    reply,
  );

/** Maps a reply of the vehicle catalogue. */
export const mapSearchPartTypesAcesResponse = (searchText: string, reply: PartTypesReply) =>
  toResponse(
    searchText,
    reply.searchResults?.partTypes?.map(({ partGroupName = '', documentId = '', productSeoUrl = '' }) => ({
      label: partGroupName,
      id: documentId,
      refinementUrl: productSeoUrl,
    })),
    reply,
  );
