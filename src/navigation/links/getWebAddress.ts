import { findFocusedRoute, type NavigationState, type Route } from '@react-navigation/native';
import { PDP_URL_REGEX } from '@/core/constants';
import type { ProductRoutes } from '../routes';
import { toWebSitePath } from './webSite';

function getProductAddress({ seoUrl, skuNumber }: ProductRoutes['ProductDetails'] = {}) {
  const path = toWebSitePath(seoUrl);
  if (PDP_URL_REGEX.test(path)) return path;
  return skuNumber ? `/pdp/${encodeURIComponent(skuNumber)}` : '/';
}

/** Screens that a URL can open. All others need more data or are private. */
const addresses: Partial<Record<string, (params: object | undefined) => string>> = {
  ProductDetails: getProductAddress,
  PurchaseModal: () => '/cart',
  StoreSavingsHome: () => '/circular',
  Rewards: () => '/rewards',
};

/** The path for the browser's address bar. If the top screen has none, the next one below counts. */
export function getWebAddress({ routes }: NavigationState): string {
  const visibleRoutes = routes.flatMap((route): Pick<Route<string>, 'name' | 'params'>[] => [
    ...(route.state ? [findFocusedRoute(route.state)!] : []),
    route,
  ]);
  for (const { name, params } of visibleRoutes.reverse()) {
    const address = addresses[name]?.(params);
    if (address) return address;
  }
  return '/';
}
