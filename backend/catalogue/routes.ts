import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** Categories, shelves, and what the parts on them cost. */
export const catalogueRoutes = new Hono<RetailerEnv>();
