/*
 * Tests the refresh of the flags with the real store against a local back end, whose configuration
 * and replies each test can set. The store and the back end are shared by all tests and aren't
 * reset between them, so flags from one test are still there in the next.
 */
import { registerServices, type Services } from '@/core/http/services';
import { startSession } from '@/core/session/sessionApi';
import { settle, until } from '@/core/http/testShop';
import { store } from '@/core/store/store';
import { start } from '../../../backend/start';
import { FETCH_GLOBAL_CONFIG } from './globalConfig';
import { getGlobalConfig, restoreFeatureFlags } from './refreshGlobalConfig';

const path = '/ecomm/b2c/v1/globalConfigs/siteGlobalConfigs';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
  // The environment comes from the running back end, so it can be set only after the start and
  // must be there before the first request.
  globalThis.__ENVIRONMENT__ = backEnd.environment();
  registerServices({ startSession } as Services);
});
afterAll(() => backEnd.stop());

/**
 * Runs one refresh and returns the state after it. The loading tag is checked before anything is
 * awaited, so it must be set as soon as the action is dispatched, and it must be gone at the end.
 */
const refresh = async () => {
  const refreshed = store.dispatch(getGlobalConfig());
  expect(store.getState().loading).toContain('GLOBAL_CONFIG');
  await settle(refreshed);
  expect(store.getState().loading).toEqual([]);
  return store.getState();
};

test('a refresh reads the server’s and the personalisation service’s flags', async () => {
  backEnd.set({ config: { GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES: '45', MIN_ANDROID_VERSION_NUMBER: '24.1' } });
  const { globalConfig, monetateFlags } = await refresh();
  expect(globalConfig).toMatchObject({
    customerLookupEnabled: true,
    googlepayEnabled: true,
    globalConfigsExpireAfterMinutes: 45,
    minAndroidVersionNumber: '24.1',
  });
  expect(monetateFlags.initialized).toBe(true);
});

test('the next start uses the cached flags until the server answers', async () => {
  await refresh();
  // Damages the state after the first refresh, so that the values expected below can't be left
  // over from it. The boolean comes back from the cache. The version is a text and isn't cached,
  // so "99.0" gives way to the fallback's "3.2.0".
  const payload = { googlepayEnabled: undefined, minAndroidVersionNumber: '99.0' };
  store.dispatch({ type: FETCH_GLOBAL_CONFIG, payload });
  store.dispatch(restoreFeatureFlags());
  const recalled = { googlepayEnabled: true, minAndroidVersionNumber: '3.2.0', isFromCache: true };
  expect(store.getState().globalConfig).toMatchObject(recalled);
  expect((await refresh()).globalConfig.isFromCache).toBe(false);
});

// Both cases need two bad replies, because the request is tried once more and a single failure
// would go unnoticed.
test.each([
  ['the request fails twice', { status: 500, times: 2 }],
  ['two replies are web pages', { body: '<html></html>', times: 2 }],
])('features stay on when %s', async (_, reply) => {
  backEnd.reply({ path, ...reply });
  const before = store.getState().globalConfig;
  const { globalConfig } = await refresh();
  // Exactly the four fallback fields change. Comparing with the whole earlier state shows that no
  // other flag is lost.
  expect(globalConfig).toEqual({
    ...before,
    customerLookupEnabled: false,
    minAndroidVersionNumber: '3.2.0',
    minIosVersionNumber: '3.2.0',
    globalConfigsExpireAfterMinutes: 30,
  });
  // Without this line the test would also pass if the feature had been off before the failure.
  expect(globalConfig.googlepayEnabled).toBe(true);
});

test('a slow server does not block the app, and its late answer is still used', async () => {
  backEnd.set({ config: { GLOBAL_CONFIGS_EXPIRE_AFTER_MINUTES: '50' } });
  backEnd.reply({ path, delayMs: 1000, times: 1 });
  const { globalConfig } = await refresh();
  // Still 30, the fallback from the failed requests before, although the server is already set to
  // 50.
  expect(globalConfig.globalConfigsExpireAfterMinutes).toBe(30);
  // The timeout ends only the waiting. The request goes on, and its answer reaches the store
  // later.
  await until(() => store.getState().globalConfig.globalConfigsExpireAfterMinutes === 50);
});
