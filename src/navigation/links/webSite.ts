import { PUBLIC_DOMAIN, PUBLIC_SITE } from '@/core/constants';
import { isRetailerHost } from '@/core/environment/hosts';

/** The address of a path on the public site, which links name in test builds as well. */
export const fixUrl = (path: string): string => `${PUBLIC_SITE}${path.startsWith('/') ? '' : '/'}${path}`;

/** What answers the app isn't a page. With the customer's session, some of it adds a vehicle merely by being opened. */
const SERVICES = /\/(ecomm|external|sls)(?![\w-])/i;

/** Whoever sends a link can write anything into it. Only the retailer's own pages may open inside the app. */
export function isOwnPage(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, host, pathname } = new URL(address);
  if (SERVICES.test(pathname.replace(/%[2-7][0-9a-f]/gi, decodeURIComponent))) return false;
  const isPublicSite = host === PUBLIC_DOMAIN || host.endsWith(`.${PUBLIC_DOMAIN}`);
  return (isPublicSite && protocol === 'https:') || isRetailerHost(address);
}

/** A page by its path, and not by the start of another site's address such as "//other.example". */
export function isWebSitePath(path: unknown): boolean {
  if (typeof path !== 'string' || !path.startsWith('/') || !URL.canParse(path, PUBLIC_SITE)) return false;
  const { href, origin } = new URL(path, PUBLIC_SITE);
  return origin === PUBLIC_SITE && isOwnPage(href);
}

/** The path of one of the web site's pages, from its path or its address. Empty for anything else. */
export function toWebSitePath(address?: string): string {
  if (!address || !URL.canParse(address, PUBLIC_SITE)) return '';
  const { href, pathname, search } = new URL(address, PUBLIC_SITE);
  return isOwnPage(href) ? pathname + search : '';
}
