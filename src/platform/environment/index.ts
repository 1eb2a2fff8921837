import appConfig from '../../../app.json';
import type { BuildEnvironment, EnvironmentPlatform } from './types';

const getEnvironment = (): BuildEnvironment => globalThis.__ENVIRONMENT__ ?? appConfig.expo.extra.environment;

/**
 * The record `extra.environment` of app.json, unless something has set another: in a browser the server's
 * /environment.js, else a test. Each value is read when it is asked for, so that one set later holds too.
 */
export const buildEnvironment: EnvironmentPlatform['buildEnvironment'] = new Proxy({} as BuildEnvironment, {
  get: (_, name) => Reflect.get(getEnvironment(), name),
});
