import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** What the customer is about to buy. */
export const cartRoutes = new Hono<RetailerEnv>();
