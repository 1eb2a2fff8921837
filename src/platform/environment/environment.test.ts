import appConfig from '../../../app.json';
import { packageVersion } from '../app-info';
import { buildEnvironment } from '.';

afterEach(() => {
  globalThis.__ENVIRONMENT__ = undefined;
});

test('an environment set by the page takes effect at once', () => {
  expect(buildEnvironment.env).toBe('PROD');
  globalThis.__ENVIRONMENT__ = { ...appConfig.expo.extra.environment, env: 'DEV' };
  expect(buildEnvironment.env).toBe('DEV');
});

test('the user agent names the version of the app', () => {
  expect(buildEnvironment.userAgent).toContain(`/${packageVersion.split('-')[0]} `);
});
