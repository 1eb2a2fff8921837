import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';
import { globalConfig } from './globalConfig';

export const configurationRoutes = new Hono<RetailerEnv>()
  .get('/ecomm/b2c/v1/globalConfigs/siteGlobalConfigs', (c) => c.json(globalConfig(c.var)))
  // The app asks for this to find out whether the site is up at all.
  .get('/robots.txt', (c) => c.text('User-agent: *\nDisallow: /\n'));
