import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';

/** Addresses, delivery and payment, until the order is placed. */
export const checkoutRoutes = new Hono<RetailerEnv>();
