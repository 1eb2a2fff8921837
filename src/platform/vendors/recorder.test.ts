import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setImmediate as nextTurn } from 'node:timers/promises';
import appConfig from '../../../app.json';
import { askVendor, recordVendorCall } from './recorder';

interface Call {
  n: number;
  operation: string;
  args: unknown[];
}

const received: Call[] = [];
let isBroken = false;

const collector = createServer((request, response) => {
  let body = '';
  request.on('data', (part) => (body += part));
  request.on('end', () => {
    response.statusCode = isBroken ? 500 : 200;
    if (!isBroken) received.push(...[JSON.parse(body) as Call | Call[]].flat());
    response.end(JSON.stringify({ answer: request.url === '/ask/Push/getToken' ? 'token' : undefined }));
  });
});

beforeAll(async () => {
  await new Promise<void>((resolve) => collector.listen(0, '127.0.0.1', resolve));
  const { port } = collector.address() as AddressInfo;
  const { environment } = appConfig.expo.extra;
  globalThis.__ENVIRONMENT__ = { ...environment, collectorUrl: `http://127.0.0.1:${port}` };
});
afterAll(() => {
  collector.close();
  collector.closeAllConnections();
});

const receive = async (count: number) => {
  while (received.length < count) await nextTurn();
  return received.splice(0).sort((a, b) => a.n - b.n);
};

test('every call arrives unchanged and in order, even after the collector was down', async () => {
  const circular: { self?: unknown } = {};
  circular.self = circular;
  const data = { page: 'Home' };

  isBroken = true;
  recordVendorCall('Tags', 'first', data);
  expect(await askVendor('Push', 'getToken', [], 'none')).toBe('none');
  data.page = 'Cart';
  isBroken = false;
  recordVendorCall('Tags', 'second', circular);
  expect(await askVendor('Push', 'getToken', [], 'none')).toBe('token');
  expect(await askVendor('Push', 'getTopic', [], 'none')).toBe('none');

  const calls = await receive(5);
  expect(calls.map(({ operation }) => operation)).toEqual([
    'first',
    'getToken',
    'second',
    'getToken',
    'getTopic',
  ]);
  expect(calls[0]?.args).toEqual([{ page: 'Home' }]);
  expect(calls[2]?.args).toEqual([expect.stringContaining('circular')]);
});
