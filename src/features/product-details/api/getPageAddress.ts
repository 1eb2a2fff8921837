import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';

/**
 * The address of a product's page on the web site. Empty for a path that would lead anywhere else: it may come from a
 * link, and the customer's session goes along.
 */
export function getPageAddress(path?: string, vehicleId?: string): string {
  const { kvUrl } = ServiceModuleBridge;
  if (!path || !URL.canParse(path, kvUrl)) return '';
  const page = new URL(path, kvUrl);
  if (page.origin !== new URL(kvUrl).origin) return '';
  if (vehicleId) page.searchParams.set('vehicleId', vehicleId);
  return page.href;
}
