/*
 * Checks what depends on the build's environment and the app's version: the user agents, the app
 * version and the hosts that may get cookies. Tests change the environment through
 * `setEnvironment` and the versions through `mockApp`. The code must read both at each use, since
 * its modules are imported only once.
 */
import appConfig from '../../../app.json';
import * as reporting from '@/analytics/reporting/notifyAboutError';
import * as nativeUserAgent from '@/platform/vendors/userAgent';
import { getAppVersion } from './appVersion';
import { isRetailerHost, isStagingHost } from './hosts';
import { ServiceModuleBridge } from './serviceModuleBridge';
import { getWebUserAgent, WebViewUserAgent } from './userAgents';

/**
 * The name must begin with `mock`: Jest moves `jest.mock` above the imports and lets its factory
 * use the file's variables only if they are named so.
 */
const mockApp = { packageVersion: '25.3.0-rc.0', deviceAppVersion: '' };
// Getters read `mockApp` at each use. Plain values would be read while the imports load, before
// `mockApp` exists.
jest.mock('@/platform/app-info', () => ({
  get packageVersion() {
    return mockApp.packageVersion;
  },
  get deviceAppVersion() {
    return mockApp.deviceAppVersion;
  },
}));

/**
 * Starts from `app.json` each time, so the changes of an earlier call don't pile up.
 */
const setEnvironment = (changes: object) => {
  globalThis.__ENVIRONMENT__ = { ...appConfig.expo.extra.environment, ...changes };
};

// In the first case only the first `25.3` grows, as `replace` with a text changes one occurrence.
// In the last, the version falls back to the package's `25.3.0`, which already has three numbers.
test.each([
  ['25.3', 'Kestrova/25.3 (Android; 25.3)', 'Kestrova/25.3.0 (Android; 25.3)'],
  ['25.3.0', 'Kestrova/25.3.0 (Android)', 'Kestrova/25.3.0 (Android)'],
  ['', 'Kestrova/25.3 (Android)', 'Kestrova/25.3 (Android)'],
])('with the device version "%s", the user agent %s becomes %s', (version, userAgent, sent) => {
  mockApp.deviceAppVersion = version;
  setEnvironment({ userAgent });
  expect(ServiceModuleBridge.getUserAgent()).toBe(sent);
});

test.each([
  ['25.3.0-rc.0', '25.3.0'],
  ['25.3.0', '25.3.0'],
  ['', 'unknown'],
])('the package version "%s" gives the app version %s', (version, shown) => {
  mockApp.packageVersion = version;
  expect(getAppVersion()).toBe(shown);
});

test('only the retailer’s own hosts may get cookies', () => {
  setEnvironment({ stagingHostLabel: 'staging-www' });
  const hosts = [
    'https://www.kestrova.example/a',
    'https://kestrova.example',
    'https://api.kestrova.example/sls',
    'https://staging-www.kestrova.example',
    'http://www.kestrova.example',
    'https://notkestrova.example',
    'https://www.kestrova.example.evil.example',
    'https://evil.example/?staging-www.kestrova.example',
    'https://staging-www.evil.example',
    '/ecomm/b2c',
  ];
  expect(hosts.filter(isRetailerHost)).toEqual(hosts.slice(0, 4));
  expect(hosts.filter(isStagingHost)).toEqual([hosts[3]]);

  setEnvironment({
    kvUrl: 'http://localhost:4000',
    webDomain: 'localhost:4000',
    acesApiUrl: 'http://localhost:4001',
  });
  // The port is part of the host, so 4002 is refused on the same machine.
  const ports = [4000, 4001, 4002].map((port) => `http://localhost:${port}/`);
  expect(ports.filter(isRetailerHost)).toEqual(ports.slice(0, 2));
});

test('the user agent of web views has the browser and the app', async () => {
  setEnvironment({ userAgent: 'Kestrova/25.3.0' });
  const native = jest.spyOn(nativeUserAgent, 'getWebViewUserAgent');
  const report = jest.spyOn(reporting, 'notifyAboutError').mockImplementation();

  // A failure is reported, not thrown, and leaves the browser's part empty, hence the leading
  // blank.
  native.mockRejectedValueOnce(new Error('none'));
  await WebViewUserAgent.init();
  expect(getWebUserAgent()).toBe(' Kestrova/25.3.0');
  expect(report).toHaveBeenCalledWith('WebViewUserAgent + Error: none');

  native.mockResolvedValueOnce('Chrome');
  await WebViewUserAgent.init();
  expect(getWebUserAgent()).toBe('Chrome Kestrova/25.3.0');
});
