import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';

/** Finds stores around a place. */
export const storeLocatorRoutes = new Hono<ServiceEnv>();
