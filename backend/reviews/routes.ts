import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';

/** Ratings and reviews. */
export const reviewRoutes = new Hono<ServiceEnv>();
