import { closeLayers } from '@/components/kv-mobile-components/elements/layers';
import { appNavigationContainerRef } from './navigationRef';
import type { BrowsingTab, ProductRoutes, TabRoutes } from './routes';

/** The tab that lies in front, also while something is open above the tabs. */
function getFrontTab(): keyof TabRoutes {
  const tabs = appNavigationContainerRef.getRootState()?.routes.find(({ name }) => name === 'Tab')?.state;
  return (tabs?.routes[tabs.index ?? 0]?.name as keyof TabRoutes | undefined) ?? 'HomeTab';
}

/** The tab in which products open from here: the one in front, or the shop where that has none. */
function getBrowsingTab(): BrowsingTab {
  const tab = getFrontTab();
  return tab === 'VehicleTab' ? 'ShopTab' : tab;
}

/**
 * Opens a page for browsing products from outside of its tab: from the cart, a search, a scan or a link. What lies above
 * the tabs closes, and the tab's first screen lies beneath the page. By its bare name the page would open in whichever
 * tab was drawn last.
 */
export function openInTab<Name extends keyof ProductRoutes>(
  screen: Name,
  params: ProductRoutes[Name],
  tab: BrowsingTab = getBrowsingTab(),
): void {
  closeLayers();
  const page = { screen, params, initial: false } as TabRoutes[BrowsingTab];
  appNavigationContainerRef.navigate('Tab', { screen: tab, params: page } as never);
}
