import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** What they keep for another time. */
export const savedListRoutes = new Hono<RetailerEnv>();
