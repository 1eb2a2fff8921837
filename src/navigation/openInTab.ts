import { closeLayers } from '@/components/kv-mobile-components/elements/layers';
import { appNavigationContainerRef } from './navigationRef';
import type { BrowsingTab, ProductRoutes, TabRoutes } from './routes';

/** The current tab, even if a screen is open above the tabs. */
function getCurrentTab(): keyof TabRoutes {
  const tabs = appNavigationContainerRef.getRootState()?.routes.find(({ name }) => name === 'Tab')?.state;
  return (tabs?.routes[tabs.index ?? 0]?.name as keyof TabRoutes | undefined) ?? 'HomeTab';
}

/** Products open in the current tab, or in the shop if that tab has no product screens. */
function getBrowsingTab(): BrowsingTab {
  const tab = getCurrentTab();
  return tab === 'VehicleTab' ? 'ShopTab' : tab;
}

/**
 * Opens a product screen from outside of the tabs: from the cart, the search, a scan or a link. Screens above the tabs
 * close, and going back leads to the tab's first screen. `navigate(screen)` alone would use the tab that was rendered last.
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
