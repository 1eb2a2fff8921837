/*
 * Checks what notifyAboutError passes on to app analytics and to monitoring, as recorded by a
 * local back end. Monitoring gets its reports later than the call, so the tests wait for a number
 * of reports before they compare them. Before each test the targeting consent is removed, which
 * stands for a customer who hasn't been asked and counts as not refused.
 */
import { createPlainClient } from '@/core/http/plainClient';
import { until } from '@/core/http/testShop';
import { createKeyValueStore } from '@/platform/key-value-store';
import { start } from '../../../backend/start';
import { serializeError } from './errorText';
import { notifyAboutError } from './notifyAboutError';

const consents = createKeyValueStore('consent');

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
  globalThis.__ENVIRONMENT__ = backEnd.environment();
});
afterAll(() => backEnd.stop());
beforeEach(() => {
  consents.remove('C0004');
  backEnd.clearRequests();
});

/**
 * Leaves out the calls to the consent manager, which are recorded as well and would upset the
 * counts and the order.
 */
const reports = () =>
  backEnd
    .events()
    .filter(({ vendor }) => vendor !== 'OneTrust')
    .map(({ operation, args }) => [operation, ...args]);

test('a text is sent to app analytics at once, and to monitoring unless the customer has refused', async () => {
  notifyAboutError('START SESSION ERROR');
  consents.set('C0004', '0');
  notifyAboutError('Second ', 'https://a.example');
  // Three are due: both texts for app analytics, and the first one for monitoring.
  await until(() => reports().length > 2);

  consents.set('C0004', '1');
  notifyAboutError('Third', { missing: undefined, responseData: { errorCode: '7' } });
  await until(() => reports().length > 4);
  // 'Second ' has no reportError because of the refusal, while the first text is reported although
  // the refusal follows right after it. The error code '7' reaches monitoring as the number 7, and
  // a text without a code gets 0.
  expect(reports()).toEqual([
    ['trackError', 'START SESSION ERROR', {}],
    ['trackError', 'Second ', { details: 'https://a.example' }],
    ['reportError', 'START SESSION ERROR', 0],
    ['trackError', 'Third', { missing: null, responseData: { errorCode: '7' } }],
    ['reportError', 'Third', 7],
  ]);
});

test('the report of a failed call contains its response, and no data of the request', async () => {
  const body = { errorCode: '7', errorMessageDefault: 'No such card.' };
  backEnd.reply({ path: '/pay', status: 400, body });
  // The body, the headers and the address all contain "secret" or "sesame", so the search at the
  // end finds a leak from any of them.
  const secrets = { password: 'open sesame' };
  const headers = { Cookie: 'JSESSIONID=secret', 'X-Api-Key': 'secret' };
  const error: unknown = await createPlainClient()
    .post(`${backEnd.url}/pay?email=secret`, secrets, { headers })
    .catch((failure) => failure);
  backEnd.clearRequests();

  notifyAboutError(error, { sku: '123' });
  notifyAboutError(`error in pay: ${serializeError(error)}`);
  notifyAboutError(`error in pay: ${serializeError(new TypeError('x is not a function'))}`);
  // Each of the three calls gives two reports, one for app analytics and one for monitoring.
  await until(() => reports().length > 5);

  const message = 'Request failed with status code 400';
  const [first, second, third, stack] = reports();
  expect(first).toEqual(['trackError', message, { sku: '123', responseData: body }]);
  // A request's error is written by its own toJSON, whereas the TypeError below is reduced to its
  // message.
  expect(second?.[1]).toMatch(/^error in pay: .*code 400.*"status":400.*No such card/);
  expect(third?.[1]).toBe('error in pay: {"message":"x is not a function"}');
  expect(stack).toEqual([
    'reportErrorStacktrace',
    'AxiosError',
    `AxiosError: ${message}`,
    message,
    expect.stringContaining('AxiosError'),
  ]);
  expect(JSON.stringify(reports())).not.toMatch(/secret|sesame/);
});

test.each([
  ['nothing', undefined],
  ['an object that contains itself', Object.assign([], { 0: globalThis })],
])('reporting %s never throws', (_, failure) => {
  expect(() => notifyAboutError(failure)).not.toThrow();
});
