import { createMiddleware } from 'hono/factory';
import { cors } from 'hono/cors';

/** Headers that a page may not set itself, and the names under which the app sends them instead. */
const carriers = { 'x-app-cookie': 'cookie', 'x-app-user-agent': 'user-agent' };

/**
 * Gives a page's request the headers that the app meant it to have, so that routes see the same
 * whether a phone or a browser calls. A plain client (a phone, a test) is left alone.
 */
export const frontDoor = createMiddleware(async (c, next) => {
  const { headers } = c.req.raw;
  const names = Object.entries(carriers);
  // Every browser sends this one, and nothing else does.
  const byPage = headers.has('sec-fetch-site') || names.some(([carrier]) => headers.has(carrier));
  if (byPage)
    for (const [carrier, name] of names) {
      const value = headers.get(carrier);
      // Also without a carrier: the browser's own cookies may come from any server on this machine.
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

// "null" is the origin of the closed frames in which the app shows web pages.
const isLocalPage = (origin: string) =>
  origin === 'null' || /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin);

/** The app's page calls services of other origins, and may read all that they answer. */
export const crossOrigin = cors({
  origin: (origin) => (isLocalPage(origin) ? origin : null),
  exposeHeaders: ['*'],
  maxAge: 3600,
});
