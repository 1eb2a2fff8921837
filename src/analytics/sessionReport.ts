import { parseCookieString, readCookies } from '@/core/cookies/cookies';
import { digest } from '@/platform/digest';

interface SessionReport {
  sessionID: string;
  /** Which of the servers holds the session. */
  serverinfo: string;
}
const nothing: SessionReport = { sessionID: '', serverinfo: '' };

let last: { cookie: string; report: Promise<SessionReport> } | undefined;

async function describe(cookie: string): Promise<SessionReport> {
  const [, server] = cookie.split('.');
  return { sessionID: await digest(cookie), serverinfo: server ? await digest(server) : '' };
}

/**
 * What reports may know of the customer's server session. Whoever reads them can tell sessions and servers apart, but
 * can't take one over or call it by its name. Both are empty when there is none.
 */
export async function readSessionReport(): Promise<SessionReport> {
  try {
    const { JSESSIONID: cookie } = parseCookieString((await readCookies()).text);
    if (!cookie) return nothing;
    if (last?.cookie !== cookie) last = { cookie, report: describe(cookie) };
    return await last.report;
  } catch {
    return nothing;
  }
}
