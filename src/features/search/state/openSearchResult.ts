import { StackActions } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { openInTab } from '@/navigation/openInTab';
import type { BrowsingTab, ProductRoutes } from '@/navigation/routes';
import { leaveScreen } from '@/navigation/leaveScreen';

/** Where to open the page that a search has found. */
export interface Destination {
  currentTab?: BrowsingTab;
  /** The screen that has started the search. The page replaces it. */
  replaceRoute?: Pick<
    StackNavigationProp<ProductRoutes>,
    'isFocused' | 'addListener' | 'getState' | 'dispatch' | 'goBack' | 'pop'
  >;
  /** Returns whether the customer is still on the screen where they started the search. */
  isStillWaiting?: () => boolean;
}

type FoundPage = 'ProductDetails' | 'Shelf' | 'SearchResults';

export const isCustomerWaiting = ({ replaceRoute, isStillWaiting = () => true }: Destination) =>
  replaceRoute ? replaceRoute.isFocused() : isStillWaiting();

function openPage<Page extends FoundPage>(
  page: Page,
  payload: ProductRoutes[Page],
  destination: Destination,
): void {
  const { replaceRoute, currentTab = 'ShopTab' } = destination;
  // The customer may be on another screen by now, which must not be replaced.
  if (replaceRoute)
    leaveScreen(replaceRoute, () => replaceRoute.dispatch(StackActions.replace(page, payload)));
  else if (isCustomerWaiting(destination)) openInTab(page, payload, currentTab);
}

interface SearchResult<Page extends FoundPage> extends Destination {
  payload: ProductRoutes[Page];
}

export const navigateToPDP = ({ payload, ...destination }: SearchResult<'ProductDetails'>) =>
  openPage('ProductDetails', payload, destination);

export const navigateToSearchResults = ({ payload, ...destination }: SearchResult<'SearchResults'>) =>
  openPage('SearchResults', payload, destination);

/** If the shelf is already open below, goes back to it instead of opening it again. */
export function navigateToShelf({ payload, ...destination }: SearchResult<'Shelf'>): void {
  const { replaceRoute } = destination;
  const { routes = [] } = replaceRoute?.getState() ?? {};
  const openShelf = routes.findLastIndex(
    ({ params }) => params && 'seoUrl' in params && params.seoUrl === payload.seoUrl,
  );
  if (!replaceRoute || openShelf < 0) openPage('Shelf', payload, destination);
  else leaveScreen(replaceRoute, () => replaceRoute.pop(routes.length - 1 - openShelf));
}
