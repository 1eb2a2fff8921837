import { withTimeout } from '@/core/withTimeout';
import { AkamaiBMP } from '@/platform/vendors/akamaiBmp';
import { PerimeterXModule } from '@/platform/vendors/perimeterX';

type HeaderMap = Record<string, string>;

/** Every request waits for the vendors' SDKs, so one that never answers must not block the shop. */
const VENDOR_TIMEOUT_MS = 2000;
const awaitVendor = <Answer>(answer: Promise<Answer>) =>
  withTimeout(answer, { timeoutMs: VENDOR_TIMEOUT_MS }).catch(() => undefined);

let headers: HeaderMap | undefined;
let updated = false;

PerimeterXModule.onNewHeaders((pushed) => {
  console.log('received new PX headers');
  try {
    headers = JSON.parse(pushed) as HeaderMap;
    updated = true;
  } catch {
    // Keep the former headers.
  }
});

/** The bot-protection headers of all requests, and the challenge after a 403. */
export const PerimeterX = {
  getHeaders: async (): Promise<HeaderMap> =>
    headers ?? (JSON.parse((await awaitVendor(PerimeterXModule.getHTTPHeaders())) ?? '{}') as HeaderMap),
  /** True once after each push of new headers. */
  didHeadersUpdate: (): boolean => {
    const wasUpdated = updated;
    updated = false;
    return wasUpdated;
  },
  /** Resolves to "solved" when the customer has passed the challenge. */
  handleResponse: (body: string, status: number, url: string): Promise<string> =>
    PerimeterXModule.handleResponse(body, status, url),
};

export const getSensorData = () => awaitVendor(AkamaiBMP.getSensorData());

/** Requests that carry the bot manager's sensor data. The URL only has to contain the route. */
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

export const isProtectedRoute = (method = '', url = ''): boolean =>
  protectedRoutes.some(([protectedMethod, route]) => protectedMethod === method && url.includes(route));

/** The bot manager is off in the test environments. */
export const shouldUseAkamaiBot = (baseUrl?: string): boolean => !!baseUrl && !baseUrl.includes('qa');

const HUMAN = 'human';
let userStatus = HUMAN;
let markPending = false;

/** The last value of the bot-protection cookie, such as "human". Analytics sends it with every event. */
export const getUserStatus = (): string => userStatus;
export const setUserStatus = (status: string): void => {
  userStatus = status;
};

/** A reply has said "human". The next event still sends the old status, and the status changes after it. */
export const shouldUserBeMarkedAsHuman = (): boolean => markPending;
export const setShouldUserBeMarkedAsHuman = (): void => {
  markPending = true;
};
export const markAsHuman = (): void => {
  userStatus = HUMAN;
  markPending = false;
};
