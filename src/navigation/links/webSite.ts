import { PUBLIC_DOMAIN, PUBLIC_SITE } from '@/core/constants';
import { isRetailerHost } from '@/core/environment/hosts';

/** The full URL of a path on the public web site, which links use in test builds too. */
export const fixUrl = (path: string): string => `${PUBLIC_SITE}${path.startsWith('/') ? '' : '/'}${path}`;

/** Paths of the back end, not of pages. With the customer's session, just opening one can change data, such as add a vehicle. */
const SERVICES = /\/(ecomm|external|sls)(?![\w-])/i;

/** Links come from outside, so only the retailer's own pages may open inside the app. */
export function isOwnPage(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, host, pathname } = new URL(address);
  if (SERVICES.test(pathname.replace(/%[2-7][0-9a-f]/gi, decodeURIComponent))) return false;
  const isPublicSite = host === PUBLIC_DOMAIN || host.endsWith(`.${PUBLIC_DOMAIN}`);
  return (isPublicSite && protocol === 'https:') || isRetailerHost(address);
}

/** Whether this is the path of a page. "//other.example" isn't: it leads to another web site. */
export function isWebSitePath(path: unknown): boolean {
  if (typeof path !== 'string' || !path.startsWith('/') || !URL.canParse(path, PUBLIC_SITE)) return false;
  const { href, origin } = new URL(path, PUBLIC_SITE);
  return origin === PUBLIC_SITE && isOwnPage(href);
}

/** The path of a page, from its path or its full URL. Empty for anything else. */
export function toWebSitePath(address?: string): string {
  if (!address || !URL.canParse(address, PUBLIC_SITE)) return '';
  const { href, pathname, search } = new URL(address, PUBLIC_SITE);
  return isOwnPage(href) ? pathname + search : '';
}
