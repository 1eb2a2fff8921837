import { setAnalyticsFilter } from '@/analytics/payloads/filterData';
import { createScreenAnalyticsData } from '@/analytics/payloads/screenData';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { getCurrentScreen, type ScreenInfo } from '@/analytics/reporting/screenState';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { NavigationHistory } from '@/navigation/navigationHistory';
import type { ProductListResults } from './productRecords';
import type { ShopCategory } from './shopCategoriesSlice';
import { SORTING_OPTIONS } from './sortingOptions';

/** The route parameters that analytics needs. */
export interface ListRoute {
  params?: {
    title?: string;
    searchType?: string;
    shopCategories?: readonly ShopCategory[];
    productFindingMethod?: string;
    productFindingMethodLocation?: string;
  };
}

/** The filter that was just added or removed. */
export interface FilterEventData {
  event_name: string;
  selectedFilterValue: string;
}

interface ListView {
  productListData: Partial<ProductListResults>;
  route?: ListRoute;
  screen?: ScreenInfo;
  sortingIndex?: number;
  filterEventData?: FilterEventData;
  addMonetateEvent: AddMonetateEvent;
}

/** True if a search has opened this list directly. Its number of results is then reported, too. */
function comesFromSearch(searchType?: string): boolean {
  const previous = NavigationHistory.getPreviousScreen();
  return previous === 'SearchModal' || (previous === 'ProductSearchResults' && !!searchType);
}

/** After a press on a filter, the route is unknown. The list is the current screen then, and has its categories. */
function getShelfScreen(categories: readonly string[], route?: ListRoute): ScreenInfo {
  const shelf = SCREENS.createShelfScreenInfo(categories);
  const current = getCurrentScreen();
  return !route && current?.name === shelf.name ? current : shelf;
}

/** Reports a view of a list once it has prices, and again after each change of the filters. */
export function trackProductListAnalytics({
  productListData,
  route,
  screen,
  sortingIndex = 0,
  filterEventData,
  addMonetateEvent,
}: ListView): void {
  const { title, searchType, shopCategories = [] } = route?.params ?? {};
  const categories = shopCategories.map(({ label }) => label);
  const sort = SORTING_OPTIONS[sortingIndex]?.value ?? 'featured';
  const { productList = [], resultCount, catLabel } = productListData;
  const search = comesFromSearch(searchType)
    ? SCREENS.createSearchInfo(resultCount, title || catLabel, searchType)
    : {};
  void trackScreen(
    screen ?? getShelfScreen(categories, route),
    {
      ...createScreenAnalyticsData(categories, productList, sort, route),
      ...search,
      ...filterEventData,
      productFilterSelection: setAnalyticsFilter(),
    },
    addMonetateEvent,
  );
}
