/*
 * Tests how back ends start, stop and stay apart, with real servers on local ports. Each test
 * starts its own and stops them itself, since a server left open would hold its port.
 */
import appConfig from '../app.json';
import { originNames } from './server/origins';
import { start } from './start';
import { createTestClient } from './testClient';

const config = '/ecomm/b2c/v1/globalConfigs/siteGlobalConfigs';
const header = '/ecomm/b2c/v2/page/header';

test('two back ends share no state, and a new situation resets only one of them', async () => {
  const [one, other] = await Promise.all([start(0), start(0)]);
  try {
    one.situation('member');
    // Null removes a setting from the reply, while a text replaces it.
    one.set({ config: { DEFAULT_FULFILLMENT_OPTION: 'STH', LOQATE_ENABLED: null } });
    const client = createTestClient(one.url);
    const changed = (await client.call('GET', config)).body;
    expect(changed).toMatchObject({ DEFAULT_FULFILLMENT_OPTION: 'STH' });
    expect(changed).not.toHaveProperty('LOQATE_ENABLED');
    expect((await client.call('GET', header)).body.myAccountMap.anonymous).toBe('false');

    // The other back end hasn't been called yet, so a logged request could only have come from the
    // first one.
    expect(other.requests()).toEqual([]);
    const unchanged = (await createTestClient(other.url).call('GET', config)).body;
    expect(unchanged).toMatchObject({ DEFAULT_FULFILLMENT_OPTION: 'BOPUS', LOQATE_ENABLED: '24.2' });
    expect(unchanged.YEXT_URL).toContain(other.origins.storeLocator);

    // This forced error must be gone after the new situation, or the header call below would have
    // no account data.
    one.reply({ path: header, status: 500 });
    one.situation('guest');
    expect(one.requests()).toEqual([]);
    expect((await client.call('GET', config)).body.DEFAULT_FULFILLMENT_OPTION).toBe('BOPUS');
    // The client still sends the member's cookies.
    expect((await client.call('GET', header)).body.myAccountMap.anonymous).toBe('true');
  } finally {
    await Promise.all([one.stop(), other.stop()]);
  }
});

test('the services take consecutive ports; a busy one is named, and the others are closed again', async () => {
  // Each process gets a block of 20 ports by its id: 1234 % 500 is 234, so it starts at 24680. The
  // highest start is 29980.
  const port = 20_000 + (process.pid % 500) * 20; // below the ports that the system gives out
  const first = await start(port);
  expect(first.origins).toMatchObject({ web: first.url, catalogue: `http://localhost:${port + 1}` });
  // Needs some of the same ports. The last port is opened first.
  const overlapping = port - 5;
  // With 14 names this is port + 8, which the first back end holds. The overlap needs at least 6
  // names.
  const lastPort = overlapping + originNames.length - 1;
  await expect(start(overlapping)).rejects.toThrow(`Port ${lastPort} is in use`);
  await first.stop();
  // Fails if a port of either earlier start is still held.
  await (await start(overlapping)).stop();
});

test('the addresses in app.json end in a slash where the local ones do', async () => {
  const backEnd = await start(0);
  await backEnd.stop();
  // The app appends some paths without a slash in between.
  const endings = (environment: object) =>
    Object.fromEntries(
      Object.entries(environment).map(([name, value]) => [name, String(value).endsWith('/')]),
    );
  // Compares only the names and whether each value ends in a slash, as the hosts differ.
  expect(endings(appConfig.expo.extra.environment)).toEqual(endings(backEnd.environment()));
});

test('an unknown call gets an error in the usual form, and a warning in the console', async () => {
  // Replaced before the call, so the warning is recorded and kept out of the test output.
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const backEnd = await start(0);
  const reply = await createTestClient(backEnd.url).call('GET', '/ecomm/b2c/v9/nowhere');
  await backEnd.stop();
  expect(reply).toMatchObject({ status: 404, body: { errorPath: '/ecomm/b2c/v9/nowhere' } });
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('GET /ecomm/b2c/v9/nowhere'));
  warn.mockRestore();
});
