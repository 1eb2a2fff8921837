import appConfig from '../../../app.json';
import type { BuildEnvironment, EnvironmentPlatform } from './types';

const getEnvironment = (): BuildEnvironment => globalThis.__ENVIRONMENT__ ?? appConfig.expo.extra.environment;

/**
 * Reads `extra.environment` of app.json, unless the server's /environment.js or a test has set another one.
 * Each value is read on access, as the environment may be set after this module has loaded.
 */
export const buildEnvironment: EnvironmentPlatform['buildEnvironment'] = new Proxy({} as BuildEnvironment, {
  get: (_, name) => Reflect.get(getEnvironment(), name),
});
