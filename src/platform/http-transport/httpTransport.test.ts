import { createServer, type IncomingHttpHeaders, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import axios, { type AxiosError } from 'axios';
import { httpAdapter } from '.';

const cookies = ['a=1; Expires=Thu, 01 Jan 2026 00:00:00 GMT', 'town=Zürich; Path=/'];
let received: IncomingHttpHeaders;
let server: Server;
let address: string;

beforeAll(async () => {
  server = createServer((request, response) => {
    received = request.headers;
    if (request.url === '/silent') return;
    response.statusCode = request.url === '/refused' ? 403 : 200;
    response.setHeader('X-App-Set-Cookie', encodeURIComponent(JSON.stringify(cookies)));
    response.end('{}');
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => void server.close());

const client = axios.create({ adapter: httpAdapter });
const headers = { Cookie: 'JSESSIONID=x', 'User-Agent': 'Kestrova/25.3', Accept: 'text/plain' };

test('headers that a page may not set or read are sent under other names', async () => {
  const reply = await client.get(`${address}/ok`, { headers });
  expect(received).toMatchObject({
    'x-app-cookie': 'JSESSIONID=x',
    'x-app-user-agent': 'Kestrova/25.3',
    accept: 'text/plain',
  });
  expect(received.cookie).toBeUndefined();
  expect(reply.headers['set-cookie']).toEqual(cookies);
  expect(reply.config.headers.Cookie).toBe('JSESSIONID=x');
});

test('a rejected request also returns its cookies, and keeps its original config', async () => {
  const error: AxiosError = await client.get(`${address}/refused`, { headers }).catch((failure) => failure);
  expect(error.response?.headers['set-cookie']).toEqual(cookies);
  expect(error.config?.headers.Cookie).toBe('JSESSIONID=x');
});

test('a request without an answer times out', async () => {
  const reading = client.get(`${address}/silent`).catch((failure) => failure);
  const changing = client.post(`${address}/silent`).catch((failure) => failure);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await reading).toMatchObject({ message: 'timeout of 15000ms exceeded' });
  await jest.advanceTimersByTimeAsync(105_000);
  expect(await changing).toMatchObject({ message: 'timeout of 120000ms exceeded' });
});
