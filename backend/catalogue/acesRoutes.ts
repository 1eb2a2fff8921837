import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** Categories, as the vehicle catalogue answers them. */
export const acesCatalogueRoutes = new Hono<RetailerEnv>();
