import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';

/** Completes an address while it is typed. */
export const addressLookupRoutes = new Hono<ServiceEnv>();
