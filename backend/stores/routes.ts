import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** The stores and their parts. */
export const storeRoutes = new Hono<RetailerEnv>();
