import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** New accounts, codes, and the way to a rewards membership. */
export const customerRoutes = new Hono<RetailerEnv>();
