import { fetchPageType } from '@/features/catalogue/api/catalogueApi';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { toWebSitePath } from '@/navigation/links/webSite';
import type { ProductRoutes, RootRoutes } from '@/navigation/routes';
import { toWebUrl } from '../../state/toWebUrl';

/** An advertising picture. */
export interface Targeter {
  imagePath?: string;
  imageLink?: string;
  altText?: string;
}

type Routes = Pick<ProductRoutes, 'Shelf'> & Pick<RootRoutes, 'WebViewModal'>;

export interface TargeterNavigation {
  isFocused: () => boolean;
  navigate: <Name extends keyof Routes>(screen: Name, params: Routes[Name]) => void;
}

/**
 * Opens a shelf in the app, and any other link as a web page. Does nothing if the customer has left the screen
 * meanwhile.
 */
export async function handleTargeterPress(link: string, navigation: TargeterNavigation): Promise<void> {
  const path = toWebSitePath(link).replace(/[?#].*/s, '');
  const { pageTypeResult, redirectUrl } = path ? await fetchPageType(path) : {};
  if (!navigation.isFocused()) return;
  if (pageTypeResult?.pageType === 'ProductShelf')
    navigation.navigate('Shelf', { seoUrl: redirectUrl || path });
  else openInAppBrowser({ url: toWebUrl(link), navigation: navigation as never });
}
