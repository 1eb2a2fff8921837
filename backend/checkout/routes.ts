import { Hono } from 'hono';
import type { RetailerEnv } from '../server/context';
import { addressRoutes } from './addressRoutes';
import { commitRoutes } from './commitRoutes';
import { deliveryRoutes } from './deliveryRoutes';
import { paymentRoutes } from './paymentRoutes';

/** Addresses, delivery and payment, up to the placed order. */
export const checkoutRoutes = new Hono<RetailerEnv>()
  .route('/', addressRoutes)
  .route('/', deliveryRoutes)
  .route('/', paymentRoutes)
  .route('/', commitRoutes);
