import { createScreenAnalyticsData } from '@/analytics/payloads/screenData';
import { serializeError } from '../reporting/errorText';
import { notifyAboutError } from '../reporting/notifyAboutError';
import { screenDescriptors } from './screenDescriptors';
import { createProductDetailScreenInfo, createShelfScreenInfo, createShopScreenInfo } from './screenInfos';
import { type PageViewTracker, trackScreen } from './trackScreen';

interface ShopRoute {
  name: string;
  params?: { shopCategories?: readonly { label: string }[]; title?: string };
}

/** A tab's route in the tab bar. It has no state until the tab is first shown. */
interface TabRoute {
  name: string;
  state?: { routes: readonly { name: string; params?: object }[] };
}

/** The initial sort order of a shelf. */
const FEATURED = 'Featured';

function trackShopTab(
  routes: readonly ShopRoute[] | undefined,
  tracker: PageViewTracker,
  isTabOpening: boolean,
) {
  const top = routes?.at(-1);
  const labels = top?.params?.shopCategories?.map(({ label }) => label) ?? [];
  if (!top || top.name === 'Shop') {
    const { screen, extraData } = createShopScreenInfo(labels, labels[0]);
    void trackScreen(screen, extraData, tracker);
  } else if (top.name === 'Shelf') {
    const extraData = createScreenAnalyticsData(labels, [], FEATURED);
    void trackScreen(createShelfScreenInfo(labels), extraData, tracker);
  } else if (top.name === 'ProductDetails' && !isTabOpening) {
    // When its tab opens, the page reports itself, with its product data.
    void trackScreen(createProductDetailScreenInfo(top.params?.title ?? ''), {}, tracker);
  }
}

/** Called by the tab bar at every press of a tab. Reports the screen that the tab shows. */
export function trackAnalyticsTabChange(
  { name, state }: TabRoute,
  tracker: PageViewTracker,
  isTabOpening = false,
): void {
  const { Account, HomeScreen, VehicleScreen, SHOP_TOP } = screenDescriptors;
  if (name === 'AccountTab') void trackScreen(Account, {}, tracker);
  if (name === 'HomeTab') void trackScreen(HomeScreen, {}, tracker);
  if (name === 'VehicleTab') void trackScreen(VehicleScreen, {}, tracker);
  if (name !== 'ShopTab') return;
  try {
    trackShopTab(state?.routes, tracker, isTabOpening);
  } catch (error) {
    void trackScreen(SHOP_TOP);
    notifyAboutError('trackShopAnalyticsByRoute ', { state });
    notifyAboutError('trackShopAnalyticsByRoute ', serializeError(error));
  }
}
