/*
 * Turns an event name, or a map of names to contents, into the plain objects that the
 * personalisation service receives. constructMonetateEvents finds the builder of each entry and
 * calls it with the entry's content. The builders for cart and purchase read the store at that
 * moment, so the store must be up to date before the call. Nothing is sent from here.
 */
import { getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';

export const MONETATE_EVENT = {
  DECISION: 'monetate:decision:DecisionRequest',
  PAGE_VIEW: 'monetate:context:PageView',
  PRODUCT_DETAIL_VIEW: 'monetate:context:ProductDetailView',
  PRODUCT_THUMBNAIL_VIEW: 'monetate:context:ProductThumbnailView',
  CART: 'monetate:context:Cart',
  PURCHASE: 'monetate:context:Purchase',
  CUSTOM: 'monetate:context:CustomVariables',
  RECORD_CLICK: 'monetate:record:RecClicks',
  RECORD_IMPRESSION: 'monetate:record:RecImpressions',
} as const;

const ID_CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-';
/**
 * Math.random() stays below 1, so the index runs from 0 to 63 and always hits one of the 64
 * characters.
 */
const createId = () =>
  Array.from({ length: 21 }, () => ID_CHARACTERS[Math.floor(Math.random() * ID_CHARACTERS.length)]).join('');

/** The current lines of the cart. */
export const getMonetateCartItems = () =>
  Object.entries(getState().cart.cart).map(([sku, { count, totalPrice }]) => ({
    sku,
    quantity: count,
    value: totalPrice,
    pid: sku,
    currency: 'USD',
  }));

interface CustomVariable {
  /**
   * For the vehicle this is '0' when there is no default vehicle or its id is empty, so the
   * variable is sent in either case.
   */
  value: string;
  variable: string;
}

/** The vehicle that the customer shops for. */
export const getVehicleVariable = (): CustomVariable => ({
  value: getDefaultVehicle(getState())?.catalogVehicleId || '0',
  variable: 'vehicleId',
});

/**
 * The keys double as those of MonetateEventMap, which takes only the first parameter of each
 * builder. A builder with a second parameter could not get it through the map.
 */
export const MonetateEvents = {
  decision: () => ({ eventType: MONETATE_EVENT.DECISION, requestId: createId(), includeReporting: false }),
  pageView: (page: string) => ({ eventType: MONETATE_EVENT.PAGE_VIEW, pageType: page, path: page }),
  productDetailView: (skus: readonly string[]) => ({
    eventType: MONETATE_EVENT.PRODUCT_DETAIL_VIEW,
    products: skus.map((sku) => ({ sku, productId: sku })),
  }),
  productThumbnailView: (products: readonly string[]) => ({
    eventType: MONETATE_EVENT.PRODUCT_THUMBNAIL_VIEW,
    products,
  }),
  cart: () => ({ eventType: MONETATE_EVENT.CART, cartLines: getMonetateCartItems(), pageType: 'cart' }),
  // The lines come from the cart, so this must be built before the cart is cleared. Afterwards
  // purchaseLines would be empty.
  purchase: () => ({
    eventType: MONETATE_EVENT.PURCHASE,
    purchaseId: createId(),
    purchaseLines: getMonetateCartItems(),
  }),
  customVariables: (customVariables: readonly CustomVariable[]) => ({
    eventType: MONETATE_EVENT.CUSTOM,
    customVariables,
  }),
  /** `recordClick` and `recordImpression` take the tokens of the recommendations. */
  recordClick: (token: string) => ({ eventType: MONETATE_EVENT.RECORD_CLICK, recClicks: [token] }),
  recordImpression: (tokens: readonly string[]) => ({
    eventType: MONETATE_EVENT.RECORD_IMPRESSION,
    recImpressions: tokens,
  }),
};

/** Events without content of their own. They read the current state when they are sent. */
export type MonetateEventName = 'decision' | 'cart' | 'purchase';

/** The events to send, each with its content. Events with undefined content aren't sent. */
export type MonetateEventMap = {
  /**
   * For example, cart takes true, pageView a string and recordImpression a list of tokens.
   */
  [Name in keyof typeof MonetateEvents]?: Name extends MonetateEventName
    ? true
    : Parameters<(typeof MonetateEvents)[Name]>[0];
};

/**
 * The cast gives up the link between a name and its content type, so only MonetateEventMap checks
 * that they fit. The builders without parameters ignore the true they are given.
 */
const builders = MonetateEvents as Record<string, (content?: unknown) => object>;

/**
 * The events follow the order in which the keys were first added to the map. { cart: undefined,
 * purchase: true } gives the purchase alone.
 */
export const constructMonetateEvents = (events: MonetateEventName | MonetateEventMap): object[] =>
  typeof events === 'string'
    ? [MonetateEvents[events]()]
    : Object.entries(events)
        .filter(([, content]) => content !== undefined)
        .map(([name, content]) => builders[name]!(content));
