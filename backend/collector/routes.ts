import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';

/** Takes the calls to vendor SDKs. The request log holds them, and /__control/events lists them from there. */
export const collectorRoutes = new Hono<ServiceEnv>()
  .post('/calls', (c) => c.body(null, 204))
  // No answer: the app then takes its own. A test that wants another one steers this path.
  .post('/ask/:vendor/:operation', (c) => c.json({}));
