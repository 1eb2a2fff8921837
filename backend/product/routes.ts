import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** The product page, at the web origin. */
export const productRoutes = new Hono<RetailerEnv>();

/** The same at the vehicle catalogue. */
export const acesProductRoutes = new Hono<RetailerEnv>();
