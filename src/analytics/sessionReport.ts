import { parseCookieString, readCookies } from '@/core/cookies/cookies';
import { digest } from '@/platform/digest';

let last: { cookie: string; sessionID: Promise<string> } | undefined;

/**
 * What reports may know of the customer's server session. Whoever reads them can tell sessions apart, but can't take one
 * over. Both are empty when there is none.
 */
export async function readSessionReport(): Promise<{ sessionID: string; serverinfo: string }> {
  try {
    const { JSESSIONID: cookie } = parseCookieString((await readCookies()).text);
    if (!cookie) return { sessionID: '', serverinfo: '' };
    if (last?.cookie !== cookie) last = { cookie, sessionID: digest(cookie).catch(() => '') };
    return { sessionID: await last.sessionID, serverinfo: cookie.split('.')[1] ?? '' };
  } catch {
    return { sessionID: '', serverinfo: '' };
  }
}
