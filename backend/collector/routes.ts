import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';

/** Takes the calls to vendor SDKs. `/__control/events` lists them from the request log. */
export const collectorRoutes = new Hono<ServiceEnv>()
  .post('/calls', (c) => c.body(null, 204))
  // Without an answer, the app uses its default. A test can override this reply.
  .post('/ask/:vendor/:operation', (c) => c.json({}));
