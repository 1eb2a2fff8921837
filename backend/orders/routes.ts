import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** Placed orders and their warranties. */
export const orderRoutes = new Hono<RetailerEnv>();
