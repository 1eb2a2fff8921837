import { withTimeout } from '@/core/withTimeout';
import { AkamaiBMP } from '@/platform/vendors/akamaiBmp';
import { PerimeterXModule } from '@/platform/vendors/perimeterX';

type HeaderMap = Record<string, string>;

/** Every request waits for the vendors: one that doesn't answer mustn't close the shop. */
const VENDOR_PATIENCE_MS = 2000;
const awaitVendor = <Answer>(answer: Promise<Answer>) =>
  withTimeout(answer, { timeoutMs: VENDOR_PATIENCE_MS }).catch(() => undefined);

let headers: HeaderMap | undefined;
let updated = false;

PerimeterXModule.onNewHeaders((pushed) => {
  console.log('received new PX headers');
  try {
    headers = JSON.parse(pushed) as HeaderMap;
    updated = true;
  } catch {
    // The headers from before still hold.
  }
});

/** Gives every request its bot-protection headers, and judges a refused one. */
export const PerimeterX = {
  getHeaders: async (): Promise<HeaderMap> =>
    headers ?? (JSON.parse((await awaitVendor(PerimeterXModule.getHTTPHeaders())) ?? '{}') as HeaderMap),
  /** True once after each push of new headers. */
  didHeadersUpdate: (): boolean => {
    const wasUpdated = updated;
    updated = false;
    return wasUpdated;
  },
  /** "solved" when the customer has passed the challenge. */
  handleResponse: (body: string, status: number, address: string): Promise<string> =>
    PerimeterXModule.handleResponse(body, status, address),
};

export const getSensorData = () => awaitVendor(AkamaiBMP.getSensorData());

/** Requests that carry the bot manager's sensor data. A route counts wherever it stands in the address. */
export const protectedRoutes: readonly (readonly [method: string, route: string])[] = [
  ['post', '/giftCard/checkBalance'],
  ['post', '/currentUser'],
  ['get', '/order/verifyForCheckout'],
  ['post', '/order/paypal/lookup'],
  ['post', '/currentUser/requestCredit'],
  ['post', '/order/commit'],
  ['get', '/typeahead'],
  ['get', '/currentUser/rewards'],
  ['get', '/currentUser/vehicles/details'],
  ['get', '/currentUser/vehicles'],
  ['post', '/currentUser/resetPassword'],
  ['get', '/browse/category-products'],
  ['post', '/order/item'],
  ['get', '/browse/sku-details'],
  ['get', '/browse/sku/details'],
  ['get', '/browse/product'],
  ['get', '/store/preferredStore'],
  ['post', '/store/preferredStore'],
  ['get', '/searchresult'],
  ['post', '/commit'],
  ['get', '/tvpage/info'],
  ['get', '/page/prefooter'],
  ['post', '/search'],
  ['get', '/order/lookup'],
  ['post', '/currentUser/rewards/validateRewardsAccount'],
  ['get', '/currentUser/rewards'],
  ['post', '/currentUser/rewards/validateRewardsAccountExistence'],
  ['post', '/currentUser/rewards/validateSecurityQuestion'],
  ['get', '/order/verifyRewardsId'],
  ['get', '/store/storeDetails'],
];

export const isProtectedRoute = (method = '', address = ''): boolean =>
  protectedRoutes.some(([itsMethod, route]) => itsMethod === method && address.includes(route));

/** The bot manager doesn't watch the test environments. */
export const shouldUseAkamaiBot = (baseAddress?: string): boolean =>
  !!baseAddress && !baseAddress.includes('qa');

const HUMAN = 'human';
let userStatus = HUMAN;
let markPending = false;

/** What the bot-protection cookie last said of the customer; analytics sends it with every event. */
export const getUserStatus = (): string => userStatus;
export const setUserStatus = (status: string): void => {
  userStatus = status;
};

/** A reply has called the customer human. The next event still tells the old status, and only then it changes. */
export const shouldUserBeMarkedAsHuman = (): boolean => markPending;
export const setShouldUserBeMarkedAsHuman = (): void => {
  markPending = true;
};
export const markAsHuman = (): void => {
  userStatus = HUMAN;
  markPending = false;
};
