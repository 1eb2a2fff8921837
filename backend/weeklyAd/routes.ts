import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';

/** The weekly ad, which draws itself into a page. */
export const weeklyAdRoutes = new Hono<ServiceEnv>();
