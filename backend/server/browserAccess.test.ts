/*
 * Calls a running back end as the app's page, a phone's web view and a foreign site would, and
 * checks which headers pass and who is refused. `lastRequest` reads the back end's own record of
 * requests, so it must be read right after the call in question. Some tests use Node's `get` for
 * control over the headers.
 */
import { get, type IncomingMessage } from 'node:http';
import { start } from '../start';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => void (backEnd = await start(0)));
afterAll(() => backEnd.stop());

const header = '/ecomm/b2c/v2/page/header';
const lastRequest = () => backEnd.requests().at(-1)!.headers;

test('a page sends and receives its cookies in substitute headers', async () => {
  const reply = await fetch(backEnd.url + header, {
    headers: {
      Cookie: 'JSESSIONID=of-another-server',
      Origin: 'http://localhost:8081',
      'Sec-Fetch-Site': 'same-site',
      'X-App-Cookie': 'a=1; b=2',
      'X-App-User-Agent': 'the app',
    },
  });
  // The substitute replaces the browser's own cookie and isn't merged with it, so the session of
  // another server on localhost never arrives.
  expect(lastRequest()).toMatchObject({ cookie: 'a=1; b=2', 'user-agent': 'the app' });
  expect(lastRequest()).not.toHaveProperty('x-app-cookie');

  expect(reply.headers.getSetCookie()).toEqual([]);
  // The header holds a JSON list, encoded as a URI component, because a page can't read
  // `Set-Cookie` itself.
  const cookies = JSON.parse(decodeURIComponent(reply.headers.get('x-app-set-cookie')!));
  expect(cookies).toEqual([expect.stringMatching(/^JSESSIONID=\w+\.\w+; /)]);
  expect(reply.headers.get('access-control-allow-origin')).toBe('http://localhost:8081');
  // Without this, the browser would hide `x-app-set-cookie` from a page of another origin.
  expect(reply.headers.get('access-control-expose-headers')).toBe('*');
});

test('a phone’s web view sends and receives its cookies like any browser', async () => {
  const headers = { Cookie: 'a=1', 'Sec-Fetch-Site': 'same-origin' };
  // No substitute header is sent, so `restoreHeaders` leaves the cookies alone in both directions.
  const reply = await fetch(backEnd.url + header, { headers });
  expect(lastRequest()).toMatchObject({ cookie: 'a=1' });
  expect(reply.headers.getSetCookie()).toHaveLength(1);
});

test.each([
  ['http://localhost:8081', 'http://localhost:8081'],
  ['null', null],
  ['https://elsewhere.example', null],
])('for a page at %s, the allowed origin is %s', async (origin, allowed) => {
  // The catalogue isn't among the services that sandboxed frames call, so the origin "null" is
  // turned down here.
  const reply = await fetch(backEnd.origins.catalogue, {
    method: 'OPTIONS',
    headers: {
      Origin: origin,
      'Access-Control-Request-Method': 'DELETE',
      'Access-Control-Request-Headers': 'x-app-cookie,calling-client',
    },
  });
  expect(reply.headers.get('access-control-allow-origin')).toBe(allowed);
  expect(reply.headers.get('access-control-allow-methods')).toContain('DELETE');
  expect(reply.headers.get('access-control-allow-headers')).toBe('x-app-cookie,calling-client');
});

/** Sends any header, unlike `fetch`. */
const getStatus = (url: string, headers: Record<string, string>) =>
  new Promise<number | undefined>((resolve) => {
    // `resume` discards the body, which would otherwise hold up the connection.
    get(url, { headers }, (reply) => resolve(reply.resume().statusCode));
  });

test('a foreign page may open the shop, but not call it', async () => {
  const foreign = { 'Sec-Fetch-Site': 'cross-site', 'Sec-Fetch-Mode': 'no-cors' };
  const { url, origins } = backEnd;
  expect(await getStatus(url + header, foreign)).toBe(403);
  expect(await getStatus(url + header, { ...foreign, Origin: 'null' })).toBe(403);
  // Has no `Sec-Fetch-Site` header, so the foreign host name alone must be enough to refuse it.
  expect(await getStatus(origins.reviews, { Host: 'elsewhere.example' })).toBe(403);
  expect(await getStatus(url + header, { ...foreign, 'Sec-Fetch-Mode': 'navigate' })).toBe(200);
  // The captcha runs in a sandboxed frame, so it must answer the kind of request that the shop
  // refused above.
  expect(await getStatus(`${origins.captcha}/recaptcha/api.js`, { ...foreign, Origin: 'null' })).toBe(200);
});

test('a phone gets a picture as PNG, a browser as SVG', async () => {
  const picture = `${backEnd.origins.pictures}/vehicles/pickup/red.svg`;
  const reply = await new Promise<IncomingMessage>(
    (resolve) => void get(picture, { headers: { Accept: 'application/json, text/plain' } }, resolve),
  );
  expect(reply.headers['content-type']).toBe('image/png');
  // In latin1, each byte is one character. The dot stands for the first byte of a PNG file, which
  // isn't ASCII.
  expect(await reply.setEncoding('latin1').take(1).toArray()).toEqual([expect.stringMatching(/^.PNG/)]);
  expect((await fetch(picture)).headers.get('content-type')).toBe('image/svg+xml');
});
