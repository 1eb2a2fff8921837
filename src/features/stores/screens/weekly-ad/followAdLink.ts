import { ProductFindingMethod } from '@/analytics/payloads/productFinding';
import { PDP_URL_REGEX } from '@/core/constants';
import { fetchPageType } from '@/features/catalogue/api/catalogueApi';
import { getSkuFromPDPUrl } from '@/navigation/links/getSkuFromPDPUrl';
import type { BrowsingTab, ProductRoutes, RootRoutes } from '@/navigation/routes';
import { openUrl } from '@/platform/links';

type Routes = Pick<ProductRoutes, 'ProductDetails' | 'Shelf'> & Pick<RootRoutes, 'SearchModal'>;

export interface AdNavigation {
  isFocused: () => boolean;
  navigate: <Name extends keyof Routes>(screen: Name, params: Routes[Name]) => void;
}

const SYSTEM_LINK = /^(tel|mailto|maps|geo|sms):/;
const productFindingMethod = ProductFindingMethod.Circular;

/** Opens the shelf of a campaign, unless the customer has left the ad meanwhile. */
export async function fetchPageTypeAndNavigate(path: string, navigation: AdNavigation): Promise<void> {
  const { redirectUrl } = await fetchPageType(path);
  if (!navigation.isFocused()) return;
  navigation.navigate('Shelf', { seoUrl: redirectUrl || path, title: '', productFindingMethod });
}

/**
 * Opens a link of the weekly ad in the app if there is a screen for it. Returns true if the web view should load the
 * link instead.
 */
export function followAdLink(url: string, navigation: AdNavigation, currentTab?: BrowsingTab): boolean {
  const { pathname: path, search, searchParams } = new URL(url);
  if (PDP_URL_REGEX.test(url)) {
    const skuNumber = getSkuFromPDPUrl(url);
    navigation.navigate('ProductDetails', { skuNumber, seoUrl: path, productFindingMethod });
  } else if (url.includes('searchText')) {
    const searchText = searchParams.get('searchText') ?? undefined;
    navigation.navigate('SearchModal', { searchText, currentTab });
  } else if (search.includes('intcmp')) {
    void fetchPageTypeAndNavigate(path, navigation);
  } else if (SYSTEM_LINK.test(url)) {
    // The link does nothing if no app on the phone can open it.
    openUrl(url).catch(() => {});
  } else return true;
  return false;
}
