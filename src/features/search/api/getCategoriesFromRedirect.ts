/*
 * Finds out which page a search redirect leads to and, for a category page, loads its popular part
 * types. The page type is resolved first, because the request for categories needs the paths that
 * come with it. Other pages return their page type alone, without a second kind of request.
 */
import { defaultRAParams, URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import { getState } from '@/core/store/storeAccess';
import { fetchPageType } from '@/features/catalogue/api/catalogueApi';
import { splitRefinementUrl } from '@/features/catalogue/api/refinementUrl';
import { PageType } from '@/features/catalogue/state/pageType';
import type { PageTypeResult } from '@/features/catalogue/state/productRecords';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import type { CategoryList } from '../state/searchRecords';
import type { CategoriesReply } from './wire';

/**
 * The element type includes undefined so that a page type that may be missing can be passed to
 * includes() directly.
 */
const categoryPages: (string | undefined)[] = [
  PageType.CategoryGrouping,
  PageType.LeafCategory,
  PageType.TopNavCategory,
];

/** Follows a single redirect if the page has moved. */
async function findPageType(redirectUrl: string): Promise<PageTypeResult | undefined> {
  const page = await fetchPageType(splitRefinementUrl(redirectUrl).path, redirectUrl);
  // A known page type takes precedence over a redirect, and a redirect to "/" isn't followed.
  const hasMoved = !page.pageTypeResult?.pageType && page.redirectUrl && page.redirectUrl !== '/';
  if (!hasMoved) return page.pageTypeResult;
  // The second reply isn't checked for another redirect: if A leads to B and B to C, the result is
  // whatever B returned.
  return (await fetchPageType(page.redirectUrl!, redirectUrl)).pageTypeResult;
}

/** If the search redirects to a category page, loads the part types of that category. */
export async function getCategoriesFromRedirect(
  redirectUrl: string,
): Promise<{ categories?: CategoryList; pageTypeResult?: PageTypeResult }> {
  const pageTypeResult = await findPageType(redirectUrl);
  // A missing page type isn't in the list either, so it also ends here.
  if (!categoryPages.includes(pageTypeResult?.pageType)) return { pageTypeResult };
  const { categoryResults } = await getRequest<CategoriesReply>(URLBuilderRA.getCategories(), {
    ...defaultRAParams,
    canonicalPath: pageTypeResult?.canonicalPath,
    taxonomyPath: pageTypeResult?.taxonomyPath,
    vehicleId: getDefaultVehicle(getState())?.catalogVehicleId,
  });
  const list = categoryResults?.popularParts?.map(
    ({ displayName = '', taxonomyId = '', canonicalPath = '' }) => ({
      label: displayName,
      id: taxonomyId,
      refinementUrl: canonicalPath,
    }),
  );
  // Without popular parts in the reply, the categories are undefined. An empty list still gives an
  // object, with a count of 0.
  return { categories: list && { count: list.length, list }, pageTypeResult };
}
