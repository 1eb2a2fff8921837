import type { Hono } from 'hono';
import { collectorRoutes } from './collector/routes';
import { configurationRoutes } from './configuration/routes';
import type { RetailerEnv, ServiceEnv } from './server/context';
import type { OriginName } from './server/origins';
import { sessionRoutes } from './session/routes';

type Retailer = 'web' | 'catalogue';
type Services = Record<Retailer, Hono<RetailerEnv>[]> &
  Record<Exclude<OriginName, Retailer>, Hono<ServiceEnv>[]>;

/** What answers at each origin. The only place where a service is plugged in. */
export const services: Services = {
  web: [sessionRoutes, configurationRoutes],
  catalogue: [],
  cardProcessor: [],
  payPal: [],
  personalisation: [],
  captcha: [],
  reviews: [],
  storeLocator: [],
  pictures: [],
  collector: [collectorRoutes],
};
