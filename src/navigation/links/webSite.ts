import { isRetailerHost } from '@/core/environment/hosts';

/** Links always name the public site, in test builds as well. */
export const WEB_DOMAIN = 'kestrova.example';
const ORIGIN = `https://www.${WEB_DOMAIN}`;

/** The address of a path on the public site. */
export const fixUrl = (path: string): string => `${ORIGIN}${path.startsWith('/') ? '' : '/'}${path}`;

/** Whoever sends a link can write anything into it. Only the retailer's own pages may open inside the app. */
export function isOwnPage(address: string): boolean {
  if (!URL.canParse(address)) return false;
  const { protocol, host } = new URL(address);
  const isPublicSite = host === WEB_DOMAIN || host.endsWith(`.${WEB_DOMAIN}`);
  return (isPublicSite && protocol === 'https:') || isRetailerHost(address);
}
