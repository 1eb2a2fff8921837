import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';

/**
 * The URL of a product page on the web site. Empty for a path that leads to another site: the path may come from a
 * link, and the customer's session is sent with the request.
 */
export function getPageUrl(path?: string, vehicleId?: string): string {
  const { kvUrl } = ServiceModuleBridge;
  if (!path || !URL.canParse(path, kvUrl)) return '';
  const page = new URL(path, kvUrl);
  if (page.origin !== new URL(kvUrl).origin) return '';
  if (vehicleId) page.searchParams.set('vehicleId', vehicleId);
  return page.href;
}
