import { fetchPageType } from '@/features/catalogue/api/catalogueApi';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { toWebSitePath } from '@/navigation/links/webSite';
import type { ProductRoutes, RootRoutes } from '@/navigation/routes';
import { toWebAddress } from '../../state/toWebAddress';

/** A picture that advertises something. */
export interface Targeter {
  imagePath?: string;
  /** Where it leads. */
  imageLink?: string;
  altText?: string;
}

type Routes = Pick<ProductRoutes, 'Shelf'> & Pick<RootRoutes, 'WebViewModal'>;

export interface TargeterNavigation {
  isFocused: () => boolean;
  navigate: <Name extends keyof Routes>(screen: Name, params: Routes[Name]) => void;
}

/** Opens a shelf in the app and everything else as a web page, unless the customer has gone on meanwhile. */
export async function handleTargeterPress(link: string, navigation: TargeterNavigation): Promise<void> {
  const path = toWebSitePath(link).replace(/[?#].*/s, '');
  const { pageTypeResult, redirectUrl } = path ? await fetchPageType(path) : {};
  if (!navigation.isFocused()) return;
  if (pageTypeResult?.pageType === 'ProductShelf')
    navigation.navigate('Shelf', { seoUrl: redirectUrl || path });
  else openInAppBrowser({ url: toWebAddress(link), navigation: navigation as never });
}
