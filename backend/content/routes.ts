import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';

/** What the retailer’s editors write for the app. */
export const contentRoutes = new Hono<ServiceEnv>();
