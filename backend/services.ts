/*
 * Gathers the route groups of the feature folders into one table, keyed by the origin that each
 * group belongs to. One folder can feed several origins: the catalogue folder has groups under
 * web, catalogue and pictures, and PayPal has its pages under its own origin but other routes
 * under web. The groups for web and catalogue are typed with RetailerEnv, the rest with
 * ServiceEnv. The table holds no logic of its own. Where two groups could match the same path, the
 * groups themselves decide: customizePage passes on what it can't handle, while publicPages
 * answers unknown pages with a 404.
 */
import type { Hono } from 'hono';
import { accountRoutes } from './account/routes';
import { addressLookupRoutes } from './addressLookup/routes';
import { captchaRoutes } from './captcha/routes';
import { cardProcessorRoutes } from './cardProcessor/routes';
import { cartCheckoutRoutes } from './cart/checkoutRoutes';
import { cartRoutes } from './cart/routes';
import { acesCatalogueRoutes } from './catalogue/acesRoutes';
import { cataloguePictureRoutes } from './catalogue/pictureRoutes';
import { catalogueRoutes } from './catalogue/routes';
import { checkoutRoutes } from './checkout/routes';
import { collectorRoutes } from './collector/routes';
import { configurationRoutes } from './configuration/routes';
import { contentRoutes } from './content/routes';
import { customerRoutes } from './customers/routes';
import { signInPages } from './customers/signInPages';
import { setupPage } from './customers/setupPage';
import { dealRoutes } from './deals/routes';
import { repairRoutes } from './garage/repairRoutes';
import { garageRoutes } from './garage/routes';
import { serviceRoutes } from './garage/serviceRoutes';
import { mapRoutes } from './maps/routes';
import { orderRoutes } from './orders/routes';
import { membershipRoutes } from './memberships/routes';
import { payPalPages } from './payPal/pages';
import { payPalRoutes } from './payPal/routes';
import { personalisationRoutes } from './personalisation/routes';
import { pictureRoutes } from './pictures/routes';
import { mediaRoutes } from './product/mediaRoutes';
import { acesProductRoutes, productRoutes } from './product/routes';
import { reviewRoutes } from './reviews/routes';
import { savedListRoutes } from './savedList/routes';
import { acesSearchRoutes, searchRoutes } from './search/routes';
import type { RetailerEnv, ServiceEnv } from './server/context';
import type { OriginName } from './server/origins';
import { sessionRoutes } from './session/routes';
import { customizePage } from './site/customizePage';
import { publicPages } from './site/publicPages';
import { storeLocatorRoutes } from './storeLocator/routes';
import { storeRoutes } from './stores/routes';
import { vehicleCatalogueRoutes } from './vehicles/catalogueRoutes';
import { identificationRoutes } from './vehicles/identificationRoutes';
import { walletRoutes } from './wallets/routes';
import { weeklyAdRoutes } from './weeklyAd/routes';

/**
 * The origins whose handlers are typed with RetailerEnv. In the session and site folders, such
 * handlers read the session and the state from the context.
 */
type Retailer = 'web' | 'catalogue';
/**
 * The two records together need a key for each OriginName, so a new origin without an entry here
 * doesn't compile. Exclude keeps web and catalogue out of the second record. Without it, their
 * lists would have to satisfy both environments at once.
 */
type Services = Record<Retailer, Hono<RetailerEnv>[]> &
  Record<Exclude<OriginName, Retailer>, Hono<ServiceEnv>[]>;

/** The routes of each origin. Every service is added here. */
export const services: Services = {
  web: [
    sessionRoutes,
    accountRoutes,
    configurationRoutes,
    garageRoutes,
    serviceRoutes,
    repairRoutes,
    identificationRoutes,
    catalogueRoutes,
    searchRoutes,
    productRoutes,
    cartRoutes,
    cartCheckoutRoutes,
    savedListRoutes,
    dealRoutes,
    checkoutRoutes,
    payPalRoutes,
    orderRoutes,
    customerRoutes,
    membershipRoutes,
    storeRoutes,
    signInPages,
    customizePage,
    setupPage,
    publicPages,
  ],
  catalogue: [vehicleCatalogueRoutes, acesCatalogueRoutes, acesSearchRoutes, acesProductRoutes],
  cardProcessor: [cardProcessorRoutes],
  payPal: [payPalPages],
  personalisation: [personalisationRoutes],
  captcha: [captchaRoutes],
  reviews: [reviewRoutes],
  storeLocator: [storeLocatorRoutes],
  pictures: [pictureRoutes, cataloguePictureRoutes, mediaRoutes],
  collector: [walletRoutes, collectorRoutes],
  content: [contentRoutes],
  addressLookup: [addressLookupRoutes],
  weeklyAd: [weeklyAdRoutes],
  maps: [mapRoutes],
};
