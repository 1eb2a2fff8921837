import { createMiddleware } from 'hono/factory';
import { cors } from 'hono/cors';
import type { OriginName } from './origins';
import { refuse } from './refuse';

/** Browsers don't let a page set these headers, so the app's page sends them under other names. */
const substitutes = { 'x-app-cookie': 'cookie', 'x-app-user-agent': 'user-agent' };

/**
 * Gives the headers of the app's page their real names again, so that routes needn't know whether a phone or a
 * browser calls.
 */
export const restoreHeaders = createMiddleware(async (c, next) => {
  const { headers } = c.req.raw;
  const names = Object.entries(substitutes);
  // Only the app's page sends these. A phone's web view sends the web site's cookies itself, like any browser.
  const isFromAppPage = names.some(([sentName]) => headers.has(sentName));
  if (isFromAppPage)
    for (const [sentName, name] of names) {
      const value = headers.get(sentName);
      // The browser's own cookies may belong to any other server on localhost.
      headers.delete(name);
      headers.delete(sentName);
      if (value !== null) headers.set(name, value);
    }

  await next();

  const cookies = c.res.headers.getSetCookie();
  if (isFromAppPage && cookies.length > 0) {
    c.res.headers.delete('set-cookie');
    c.res.headers.set('x-app-set-cookie', encodeURIComponent(JSON.stringify(cookies)));
  }
});

const isLocal = (address: string) => /^(http:\/\/)?(localhost|127\.0\.0\.1)(:\d+)?$/.test(address);

/** Sandboxed frames, whose origin is "null", call these services. They have no customer data. */
const calledFromFrames = new Set<OriginName>(['captcha', 'weeklyAd', 'pictures']);

/** Lets pages on this machine, such as the app's own, read the replies of all services. */
export const allowLocalPages = (service: OriginName) =>
  cors({
    origin: (origin) =>
      isLocal(origin) || (origin === 'null' && calledFromFrames.has(service)) ? origin : null,
    exposeHeaders: ['*'],
    maxAge: 3600,
  });

/**
 * Any page that is open in a browser on this machine could call the back end, even through a domain of its own that
 * resolves to localhost. Pages of other sites may only link to the shop.
 */
export const refuseForeignPages = (service: OriginName) =>
  createMiddleware(async (c, next) => {
    const isForeign =
      c.req.header('sec-fetch-site') === 'cross-site' &&
      c.req.header('sec-fetch-mode') !== 'navigate' &&
      !isLocal(c.req.header('origin') ?? '') &&
      !calledFromFrames.has(service);
    if (!isForeign && isLocal(c.req.header('host') ?? '')) return next();
    return refuse(c, 403, { key: 'forbidden', message: 'Other pages may not call the shop.' });
  });
