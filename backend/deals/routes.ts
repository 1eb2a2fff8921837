import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** Parts that cost less together. */
export const dealRoutes = new Hono<RetailerEnv>();
