import { StackActions } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { openInTab } from '@/navigation/openInTab';
import type { BrowsingTab, ProductRoutes } from '@/navigation/routes';
import { leaveScreen } from '@/navigation/leaveScreen';

/** Where the page opens to which a search leads. */
export interface Destination {
  currentTab?: BrowsingTab;
  /** The screen that has asked: the page takes its place. */
  replaceRoute?: Pick<
    StackNavigationProp<ProductRoutes>,
    'isFocused' | 'addListener' | 'getState' | 'dispatch' | 'goBack' | 'pop'
  >;
  /** Whether the customer still waits for it where they have asked. */
  isWanted?: () => boolean;
}

type FoundPage = 'ProductDetails' | 'Shelf' | 'SearchResults';

/** Whether the customer still waits for the page. */
export const isAwaited = ({ replaceRoute, isWanted = () => true }: Destination) =>
  replaceRoute ? replaceRoute.isFocused() : isWanted();

function open<Page extends FoundPage>(page: Page, payload: ProductRoutes[Page], to: Destination): void {
  const { replaceRoute, currentTab = 'ShopTab' } = to;
  // The customer may be elsewhere by now, and no other screen may go.
  if (replaceRoute)
    leaveScreen(replaceRoute, () => replaceRoute.dispatch(StackActions.replace(page, payload)));
  else if (isAwaited(to)) openInTab(page, payload, currentTab);
}

interface Found<Page extends FoundPage> extends Destination {
  payload: ProductRoutes[Page];
}

export const navigateToPDP = ({ payload, ...to }: Found<'ProductDetails'>) =>
  open('ProductDetails', payload, to);

export const navigateToSearchResults = ({ payload, ...to }: Found<'SearchResults'>) =>
  open('SearchResults', payload, to);

/** A shelf from which the search was started isn't opened a second time. */
export function navigateToShelf({ payload, ...to }: Found<'Shelf'>): void {
  const { replaceRoute } = to;
  const { routes = [] } = replaceRoute?.getState() ?? {};
  const openShelf = routes.findLastIndex(
    ({ params }) => params && 'seoUrl' in params && params.seoUrl === payload.seoUrl,
  );
  if (!replaceRoute || openShelf < 0) open('Shelf', payload, to);
  else leaveScreen(replaceRoute, () => replaceRoute.pop(routes.length - 1 - openShelf));
}
