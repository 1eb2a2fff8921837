import { parseCookieString, readCookies } from '@/core/cookies/cookies';
import { digest } from '@/platform/digest';

interface SessionInfo {
  sessionID: string;
  /** Identifies the server that holds the session. */
  serverinfo: string;
}
const noSession: SessionInfo = { sessionID: '', serverinfo: '' };

let cached: { cookie: string; info: Promise<SessionInfo> } | undefined;

async function hashSession(cookie: string): Promise<SessionInfo> {
  const [, server] = cookie.split('.');
  return { sessionID: await digest(cookie), serverinfo: server ? await digest(server) : '' };
}

/**
 * What analytics may know of the customer's server session. Hashes distinguish sessions and servers without revealing
 * them. Both are empty when there is no session.
 */
export async function getSessionInfo(): Promise<SessionInfo> {
  try {
    const { JSESSIONID: cookie } = parseCookieString((await readCookies()).text);
    if (!cookie) return noSession;
    if (cached?.cookie !== cookie) cached = { cookie, info: hashSession(cookie) };
    return await cached.info;
  } catch {
    return noSession;
  }
}
