import type { AxiosRequestConfig } from 'axios';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';

// All requests that the client treats in a way of their own, by their addresses.

/** Starts a session, which all that belong to one wait for. */
export const startsSession = ({ url }: AxiosRequestConfig) => url === URLBuilderNew.getStartSessionUrl();

/** Asks whether the site is up, which it is whatever it answers with. */
export const isProbe = ({ url }: AxiosRequestConfig) =>
  url === URLBuilderNew.getMaintenanceBreakHealthCheck();

/** The customer signs in, or the app does it for them to renew their session. */
const logsIn = ({ url }: AxiosRequestConfig) => url === URLBuilderNew.getLoginUserV2();

const isAccount = ({ url }: AxiosRequestConfig) => url === URLBuilderNew.getCurrentUserUrl();

export const opensAccount = (request: AxiosRequestConfig) => isAccount(request) && request.method === 'post';

export const isSignIn = (request: AxiosRequestConfig) =>
  (logsIn(request) && !request.isRenewal) || opensAccount(request);

export const opensSession = (request: AxiosRequestConfig) => startsSession(request) || logsIn(request);

/** Whoever is refused there hasn't lost their session: they have mistyped a password. */
export const takesPassword = (request: AxiosRequestConfig) =>
  logsIn(request) || request.url === URLBuilderNew.getSignIn();

export const asksWhoIsThere = ({ url }: AxiosRequestConfig) =>
  url === URLBuilderNew.getUserDetailsUrl() || url === URLBuilderNew.getUserDetailsUrlV3();

const SESSION_PATHS = ['/ecomm/b2c', '/external/product-discovery', '/api/getWarranties'];

export const belongsToSession = ({ url = '' }: AxiosRequestConfig) =>
  SESSION_PATHS.some((path) => url.includes(path));

/** What brings a session about must not wait for one: it would wait for itself. */
export const needsSession = (request: AxiosRequestConfig) =>
  belongsToSession(request) && !startsSession(request) && !(request.isRenewal && logsIn(request));

/** These find out who the customer is, or let them go: they take part in the change. */
const changesCustomer = (request: AxiosRequestConfig) =>
  [
    URLBuilderNew.getLoginUserV2(),
    URLBuilderNew.getLogoutUrl(),
    URLBuilderRA.accountExistenceInformationUrl(),
    URLBuilderRA.getOTPUrl(),
    URLBuilderRA.resetPasswordUrl(),
  ].includes(request.url ?? '') ||
  (isAccount(request) && request.method !== 'get' && request.method !== 'patch');

const CUSTOMERS_OWN = /\/(currentUser|order|coupons|page|preferredStore|ymme|customers)(\/|\?|$)/;

/** Its answer holds for one customer alone. The rest, such as categories, is the same for the next. */
export const isForOneCustomer = (request: AxiosRequestConfig) =>
  CUSTOMERS_OWN.test(request.url ?? '') && !changesCustomer(request);

/** Where nothing is an answer: a guest has no account, and a sign-in is in the cookies. */
export const mayBeEmpty = ({ url = '' }: AxiosRequestConfig) =>
  [
    URLBuilderNew.getLoginUserV2(),
    URLBuilderRA.getOTPUrl(),
    URLBuilderRA.resetPasswordUrl(),
    URLBuilderNew.getStartSessionUrl(),
    URLBuilderNew.getCurrentUserUrl(),
    URLBuilderNew.getRewardsUrl(),
    URLBuilderNew.verifyCheckoutUrl(),
  ].includes(url);
