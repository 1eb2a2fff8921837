import { getState } from '@/core/store/storeAccess';
import { getStoreId } from '@/features/stores/state/storesSlice';
import type { ScreenInfo } from '../reporting/screenState';
import { screenDescriptors } from './screenDescriptors';

/** Converts a label to one level of a page's name: "Heating, Cooling - HVAC" gives "heating-cooling-hvac". */
export const parseSiteSection = (label: string) =>
  label.toLowerCase().replace(/[,-]/g, '').replace(/\s/g, '-').replace(/-{2,}/g, '-');

/** Converts the labels of categories to levels of a page's name: "brakes:brake-pads". */
export const parseShopCategories = (labels: readonly string[]) => parseSiteSection(labels.join(':'));

/** The shop's page for a category. The labels are those of the category and its parents, from the top. */
export const createShopScreenInfo = (
  labels: readonly string[] = [],
  siteSection = '',
): { screen: ScreenInfo; extraData: { preferredstoreID: string } } => ({
  extraData: { preferredstoreID: getStoreId(getState()) },
  screen:
    labels.length > 0
      ? {
          name: `Category Page - Level ${labels.length}`,
          pageName: `app:${parseShopCategories(labels)}`,
          siteSection: parseSiteSection(siteSection),
          pageType: 'category',
        }
      : { ...screenDescriptors.SHOP_TOP },
});

export const createShelfScreenInfo = (labels: readonly string[]): ScreenInfo => ({
  name: 'ShelfScreen',
  pageName: `app:${parseShopCategories(labels) || 'catalog'}:shelf_page`,
  siteSection: 'Catalog',
  pageType: 'Shelf',
});

export const createProductDetailScreenInfo = (title: string): ScreenInfo => ({
  name: 'ProductDetailsScreen',
  pageName: `app:${title}`,
  siteSection: 'Catalog',
  pageType: 'Product Detail',
});

export const createMiniCartInfo = (): ScreenInfo => ({
  name: 'MiniCart',
  pageName: '',
  siteSection: 'Catalog',
  pageType: 'Mini Cart',
});

/** A link that the app can't open. */
export const createNotFoundScreenInfo = (url: string): ScreenInfo => ({
  name: 'UnsupportedDeepLink',
  pageName: `app:unsupported_deep_link:${url}`,
  siteSection: 'unsupported_deep_link',
  pageType: 'unsupported_deep_link',
});

/** A web page inside the app. */
export const createWebViewScreenInfo = (url: string): ScreenInfo => ({
  name: 'WebView',
  pageName: `app:webview:${url}`,
  siteSection: 'web_view',
  pageType: 'web_view',
});

/** Extra data for the view of search results. */
export const createSearchInfo = (count?: number, searchTerm?: string, searchType?: string | null) => ({
  event_name: count && count > 0 ? 'successfulSearch' : 'nullSearch',
  searchType: searchType ?? 'Type to Search',
  searchTerm: searchTerm || 'No search term',
  searchResultsCount: String(Math.floor(count ?? 0)),
});
