import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';
import { globalConfig } from './globalConfig';

export const configurationRoutes = new Hono<RetailerEnv>()
  .get('/ecomm/b2c/v1/globalConfigs/siteGlobalConfigs', (c) => c.json(globalConfig(c.var)))
  // The app requests this to check whether the site is up.
  .get('/robots.txt', (c) => c.text('User-agent: *\nDisallow: /\n'));
