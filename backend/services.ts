import type { Hono } from 'hono';
import { accountRoutes } from './account/routes';
import { captchaRoutes } from './captcha/routes';
import { cataloguePictureRoutes } from './catalogue/pictureRoutes';
import { collectorRoutes } from './collector/routes';
import { configurationRoutes } from './configuration/routes';
import { repairRoutes } from './garage/repairRoutes';
import { garageRoutes } from './garage/routes';
import { serviceRoutes } from './garage/serviceRoutes';
import { personalisationRoutes } from './personalisation/routes';
import { pictureRoutes } from './pictures/routes';
import type { RetailerEnv, ServiceEnv } from './server/context';
import type { OriginName } from './server/origins';
import { sessionRoutes } from './session/routes';
import { vehicleCatalogueRoutes } from './vehicles/catalogueRoutes';
import { identificationRoutes } from './vehicles/identificationRoutes';

type Retailer = 'web' | 'catalogue';
type Services = Record<Retailer, Hono<RetailerEnv>[]> &
  Record<Exclude<OriginName, Retailer>, Hono<ServiceEnv>[]>;

/** What answers at each origin. The only place where a service is plugged in. */
export const services: Services = {
  web: [
    sessionRoutes,
    accountRoutes,
    configurationRoutes,
    garageRoutes,
    serviceRoutes,
    repairRoutes,
    identificationRoutes,
  ],
  catalogue: [vehicleCatalogueRoutes],
  cardProcessor: [],
  payPal: [],
  personalisation: [personalisationRoutes],
  captcha: [captchaRoutes],
  reviews: [],
  storeLocator: [],
  pictures: [pictureRoutes, cataloguePictureRoutes],
  collector: [collectorRoutes],
};
