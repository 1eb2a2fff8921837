import { buildEnvironment } from '@/platform/environment';

function parseAddress(address: string) {
  try {
    return new URL(address);
  } catch {
    return null;
  }
}

/**
 * Whether an address is the retailer's own: only there may the customer's cookies go.
 * Plain http counts only where the web site itself is served that way, as on a developer's machine.
 */
export function isRetailerHost(address: string): boolean {
  const { webDomain, kvUrl, acesApiUrl } = buildEnvironment;
  const url = parseAddress(address);
  if (!url || (url.protocol !== 'https:' && url.protocol !== parseAddress(kvUrl)?.protocol)) return false;
  return (
    url.host === webDomain ||
    url.host.endsWith(`.${webDomain}`) ||
    url.host === parseAddress(acesApiUrl)?.host
  );
}

/** Whether an address is on the staging site, which wants an access cookie of its own. */
export const isStagingHost = (address: string): boolean =>
  isRetailerHost(address) &&
  !!parseAddress(address)?.hostname.split('.').includes(buildEnvironment.stagingHostLabel);
