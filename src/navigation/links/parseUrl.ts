import { setDeepLinkInfo } from '@/analytics/reporting/screenState';
import { PDP_URL_REGEX, PUBLIC_DOMAIN, USER_TYPE } from '@/core/constants';
import { parseCookieString, readCookies } from '@/core/cookies/cookies';
import { showAlert } from '@/platform/alert';
import { getSkuFromPDPUrl } from './getSkuFromPDPUrl';
import { fixUrl, isOwnPage } from './webSite';

const DIY_WORDS = ['diy'];

/** The route for the web site's cart or weekly ad. */
export function parseModalScreenName(path: string): 'PurchaseModal' | 'StoreSavingsHome' | undefined {
  if (path.includes('cart')) return 'PurchaseModal';
  if (path.includes('circular')) return 'StoreSavingsHome';
  return undefined;
}

/** Encodes only characters that would end the value of a query parameter, so that most links stay readable. */
const encodeValue = (text: string) => text.replace(/[%&+#]/g, encodeURIComponent);

/** Push messages may contain only a path, or a URL without "https://". */
function getFullLink(link: string) {
  if (link.startsWith('http')) return link;
  const host = [`www.${PUBLIC_DOMAIN}`, PUBLIC_DOMAIN].find(
    (domain) => link === domain || link.startsWith(`${domain}/`),
  );
  return fixUrl(link.slice(host?.length));
}

/** The rewards need an account, so a guest gets an alert instead. */
async function checkRewardsLink(link: string): Promise<string> {
  const { userType } = parseCookieString((await readCookies()).text);
  if (userType !== String(USER_TYPE.GUEST)) return link;
  showAlert('Kestrova', 'You have been logged out. Please login into your account and check the rewards');
  return '';
}

/**
 * Converts a URL of the web site to one that `linking` has a route for. Empty if nothing should open. URLs of other sites
 * don't change, so no route matches them.
 */
export async function parseUrl(link?: string | null): Promise<string> {
  if (!link) return '';
  const fullLink = getFullLink(link);
  const { pathname: path, searchParams } = new URL(fullLink);
  const [campaign, ...others] = searchParams.getAll('cmpid');
  setDeepLinkInfo({ cmpid: others.length > 0 ? undefined : campaign || undefined, deepLinking: true });

  if (!isOwnPage(fullLink)) return fullLink;
  if (PDP_URL_REGEX.test(path)) {
    const sku = getSkuFromPDPUrl(path.replace(/\/$/, ''));
    return fixUrl(`/pdp/${sku}?seoUrl=${encodeValue(path)}`);
  }
  if (path.includes('rewards')) return checkRewardsLink(fullLink);
  const modalScreenName = parseModalScreenName(path);
  if (modalScreenName) return fixUrl(`/home/${modalScreenName}`);
  if (DIY_WORDS.some((word) => path.includes(word)))
    return fixUrl(`/webview?source=${encodeValue(fullLink)}`);
  return path === '/' ? fixUrl('/home') : fullLink;
}
