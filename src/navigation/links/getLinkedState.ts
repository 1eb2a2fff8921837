import { findFocusedRoute, getStateFromPath } from '@react-navigation/native';
import { linking } from './linking';
import { fixUrl, isOwnPage, isWebSitePath } from './webSite';

type LinkedState = NonNullable<ReturnType<typeof getStateFromPath>>;

/** The `NotFound` screen offers to open the path on the web site. */
const notFound = (path = ''): LinkedState => ({
  index: 1,
  routes: [{ name: 'Tab' }, { name: 'NotFound', path: isOwnPage(fixUrl(path)) ? path : '' }],
});

type Query = Record<string, unknown>;

/** Links come from outside, so they can set only these parameters: no titles, and no pages of other web sites. */
const allowedParams: Partial<Record<string, (query: Query) => Query>> = {
  Home: ({ modalScreenName }) => ({ modalScreenName }),
  ProductDetails: ({ skuNumber, seoUrl }) => ({
    skuNumber,
    seoUrl: isWebSitePath(seoUrl) ? seoUrl : undefined,
  }),
  WebViewModal: ({ source }) => ({ source: isOwnPage(String(source)) ? source : undefined }),
};

/** The screens that a link opens. For an unknown link, that is `NotFound`. */
export function getLinkedState(url: string): LinkedState {
  const prefix = linking.prefixes.find((start) => url.startsWith(start));
  if (prefix === undefined) return notFound();
  const path = url.slice(prefix.length).replace(/#.*$/, '');
  const state = getStateFromPath(path, linking.config);
  const route = state && (findFocusedRoute(state) as { name: string; params?: Query } | undefined);
  if (!route || route.name === 'NotFound') return notFound(path);
  route.params = allowedParams[route.name]?.(route.params ?? {});
  // Web pages open inside the app without showing their URL, so only the retailer's pages are allowed.
  return route.name === 'WebViewModal' && !route.params?.source ? notFound(path) : state;
}
