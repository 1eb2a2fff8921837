import { createMiddleware } from 'hono/factory';
import { cors } from 'hono/cors';
import type { OriginName } from './origins';
import { refuse } from './refuse';

/** Headers that a page may not set itself, and the names under which the app sends them instead. */
const carriers = { 'x-app-cookie': 'cookie', 'x-app-user-agent': 'user-agent' };

/**
 * Gives a page's request the headers that the app meant it to have, so that routes see the same
 * whether a phone or a browser calls. A plain client (a phone, a test) is left alone.
 */
export const frontDoor = createMiddleware(async (c, next) => {
  const { headers } = c.req.raw;
  const names = Object.entries(carriers);
  // Only the app's own page sends these. A phone's web view keeps the cookies of the web site like any browser.
  const byPage = names.some(([carrier]) => headers.has(carrier));
  if (byPage)
    for (const [carrier, name] of names) {
      const value = headers.get(carrier);
      // The browser's own cookies may come from any server on this machine.
      headers.delete(name);
      headers.delete(carrier);
      if (value !== null) headers.set(name, value);
    }

  await next();

  const cookies = c.res.headers.getSetCookie();
  if (byPage && cookies.length > 0) {
    c.res.headers.delete('set-cookie');
    c.res.headers.set('x-app-set-cookie', encodeURIComponent(JSON.stringify(cookies)));
  }
});

const isLocal = (address: string) => /^(http:\/\/)?(localhost|127\.0\.0\.1)(:\d+)?$/.test(address);

/** Pages in closed frames, whose origin is "null", call these. They know nothing of customers. */
const calledByFrames = new Set<OriginName>(['captcha', 'weeklyAd', 'pictures']);

/** The app's page calls services of other origins, and may read all that they answer. */
export const crossOrigin = (service: OriginName) =>
  cors({
    origin: (origin) =>
      isLocal(origin) || (origin === 'null' && calledByFrames.has(service)) ? origin : null,
    exposeHeaders: ['*'],
    maxAge: 3600,
  });

/**
 * Any page in a browser on this machine could call the back end, be it under a name of its own that leads here. Foreign
 * ones may only open the shop.
 */
export const refuseStrangers = (service: OriginName) =>
  createMiddleware(async (c, next) => {
    const isForeign =
      c.req.header('sec-fetch-site') === 'cross-site' &&
      c.req.header('sec-fetch-mode') !== 'navigate' &&
      !isLocal(c.req.header('origin') ?? '') &&
      !calledByFrames.has(service);
    if (!isForeign && isLocal(c.req.header('host') ?? '')) return next();
    return refuse(c, 403, { key: 'forbidden', message: 'Other pages may not call the shop.' });
  });
