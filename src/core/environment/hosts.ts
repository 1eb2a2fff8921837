import { buildEnvironment } from '@/platform/environment';

function parseAddress(address: string) {
  try {
    return new URL(address);
  } catch {
    return null;
  }
}

/**
 * The customer's cookies may only be sent to these hosts. Plain http is allowed only if the web site itself uses it, as on
 * a developer's machine.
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

/** The staging site needs an access cookie. */
export const isStagingHost = (address: string): boolean =>
  isRetailerHost(address) &&
  !!parseAddress(address)?.hostname.split('.').includes(buildEnvironment.stagingHostLabel);
