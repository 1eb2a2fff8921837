import { type IncomingMessage, request } from 'node:http';
import { start } from '../start';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => void (backEnd = await start(0)));
beforeEach(() => backEnd.situation('guest'));
afterAll(() => backEnd.stop());

const control = (method: string, path: string, body?: unknown) =>
  fetch(`${backEnd.url}/__control/${path}`, { method, body: JSON.stringify(body) });
const states = '/ecomm/b2c/v1/utility/states';
const statusOf = async (path: string, method = 'GET') => (await fetch(backEnd.url + path, { method })).status;

test('a reply applies to its method, its path and its number of calls', async () => {
  await control('POST', 'replies', { method: 'get', path: '/ecomm/*/states', status: 503, times: 2 });
  backEnd.reply({ method: 'POST', path: states, status: 201 });
  expect(await statusOf(states, 'POST')).toBe(201);
  expect(await statusOf('/robots.txt')).toBe(200);
  expect([await statusOf(states), await statusOf(states), await statusOf(states)]).toEqual([503, 503, 200]);

  await control('POST', 'replies', { path: '/robots.txt$', status: 500 });
  expect([await statusOf('/robots.txt?cache=1'), await statusOf('/robots.txt')]).toEqual([500, 500]);
  await control('DELETE', 'replies');
  expect(await statusOf('/robots.txt')).toBe(200);
});

test('an overridden error has the usual form and the given headers', async () => {
  backEnd.reply({ path: states, status: 403, headers: { 'Set-Cookie': ['_pxdc=bot', 'a=1'] } });
  const reply = await fetch(backEnd.url + states);
  expect(reply.headers.getSetCookie()).toEqual(['_pxdc=bot', 'a=1']);
  expect(await reply.json()).toMatchObject({ errorCode: '403', errorPath: states, errorDetails: [{}] });
});

test('a delay alone keeps the service’s own reply, and a dropped call gets none', async () => {
  backEnd.reply({ path: states, delayMs: 80, times: 1 });
  const answered: string[] = [];
  const call = async (path: string) => {
    const reply = await fetch(backEnd.url + path);
    answered.push(path);
    return reply.text();
  };
  const [delayed] = await Promise.all([call(states), call('/robots.txt')]);
  expect(answered).toEqual(['/robots.txt', states]);
  expect(delayed).toContain('"US"');

  backEnd.reply({ path: states, drop: true });
  await expect(call(states)).rejects.toThrow('fetch failed');
  expect(backEnd.requests().map(({ status }) => status)).toEqual([200, 200, 0]);
});

test('vendor calls are listed in the app’s order, and can be given an answer', async () => {
  const { collector } = backEnd.origins;
  const call = (n: number, operation: string) => ({ n, vendor: 'PerimeterX', operation, args: [] });
  backEnd.reply({ path: '/ask/PerimeterX/handleResponse', body: { answer: 'solved' } });

  const asked = await fetch(`${collector}/ask/PerimeterX/handleResponse`, {
    method: 'POST',
    body: JSON.stringify(call(3, 'handleResponse')),
  });
  await fetch(`${collector}/calls`, { method: 'POST', body: JSON.stringify([call(1, 'a'), call(2, 'b')]) });

  expect(await asked.json()).toEqual({ answer: 'solved' });
  expect(backEnd.events().map(({ operation }) => operation)).toEqual(['a', 'b', 'handleResponse']);
});

test.each([
  ['POST', 'situation', { name: 'queen' }, /^name: .*"guest"/],
  ['POST', 'replies', { path: 'ecomm' }, /^path: /],
  ['POST', 'replies', { path: '/', time: 1 }, /"time"/],
  [
    'PATCH',
    'settings',
    { config: { MIN_ANDROID_VERSION_NUMBER: 25 } },
    /^config.MIN_ANDROID_VERSION_NUMBER: /,
  ],
  ['PATCH', 'settings', undefined, /JSON/],
])('%s %s with %j is refused in one sentence', async (method, path, body, sentence) => {
  const reply = await control(method, path, body);
  expect(reply.status).toBe(400);
  expect((await reply.json()).error).toMatch(sentence);
});

test.each<[Record<string, string>, number]>([
  [{ 'Sec-Fetch-Site': 'cross-site' }, 403],
  [{ 'Sec-Fetch-Site': 'same-site' }, 403], // another server on this machine
  [{ 'Sec-Fetch-Site': 'same-origin', Host: 'shop.evil.example' }, 403],
  [{ 'Sec-Fetch-Site': 'same-origin', Host: 'localhost:8081' }, 200],
  [{ 'Sec-Fetch-Site': 'none' }, 200],
])('a browser that sends %j gets %i', async (headers, status) => {
  const options = { method: 'POST', path: '/__control/replies', headers };
  const reply = await new Promise<IncomingMessage>((resolve) =>
    request(backEnd.url, options, resolve).end('{"path": "/robots.txt", "status": 500}'),
  );
  expect(reply.statusCode).toBe(status);
  expect(await statusOf('/robots.txt')).toBe(status === 200 ? 500 : 200);
});
