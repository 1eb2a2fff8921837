import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** Search and suggestions, at the web origin. */
export const searchRoutes = new Hono<RetailerEnv>();

/** The same at the vehicle catalogue. */
export const acesSearchRoutes = new Hono<RetailerEnv>();
