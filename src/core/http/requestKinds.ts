import type { AxiosRequestConfig } from 'axios';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';

// The requests that the HTTP client treats specially, by their URLs.

export const isSessionStart = ({ url }: AxiosRequestConfig) => url === URLBuilderNew.getStartSessionUrl();

/** Asks whether the site is up. Any content is a good answer, even a web page. */
export const isHealthCheck = ({ url }: AxiosRequestConfig) =>
  url === URLBuilderNew.getMaintenanceBreakHealthCheck();

/** The customer signs in, or the app renews their session (`isRenewal`). */
const isLogin = ({ url }: AxiosRequestConfig) => url === URLBuilderNew.getLoginUserV2();

const isAccountRequest = ({ url }: AxiosRequestConfig) => url === URLBuilderNew.getCurrentUserUrl();

export const isSignUp = (request: AxiosRequestConfig) =>
  isAccountRequest(request) && request.method === 'post';

export const isSignInOrSignUp = (request: AxiosRequestConfig) =>
  (isLogin(request) && !request.isRenewal) || isSignUp(request);

export const mayReplaceSession = (request: AxiosRequestConfig) => isSessionStart(request) || isLogin(request);

/** A 401 from these means a wrong password, not a lost session. */
export const checksPassword = (request: AxiosRequestConfig) =>
  isLogin(request) || request.url === URLBuilderNew.getSignIn();

/** The page header says whether somebody is signed in. */
export const isPageHeaderRequest = ({ url }: AxiosRequestConfig) =>
  url === URLBuilderNew.getUserDetailsUrl() || url === URLBuilderNew.getUserDetailsUrlV3();

const SESSION_PATHS = ['/ecomm/b2c', '/external/product-discovery', '/api/getWarranties'];

export const usesSession = ({ url = '' }: AxiosRequestConfig) =>
  SESSION_PATHS.some((path) => url.includes(path));

/** Requests that start or renew a session can't wait for one: they would wait for themselves. */
export const mustWaitForSession = (request: AxiosRequestConfig) =>
  usesSession(request) && !isSessionStart(request) && !(request.isRenewal && isLogin(request));

/** These cause a change of the customer, so their replies are still wanted after it. */
const changesCustomer = (request: AxiosRequestConfig) =>
  [
    URLBuilderNew.getLoginUserV2(),
    URLBuilderNew.getLogoutUrl(),
    URLBuilderRA.accountExistenceInformationUrl(),
    URLBuilderRA.getOTPUrl(),
    URLBuilderRA.resetPasswordUrl(),
  ].includes(request.url ?? '') ||
  (isAccountRequest(request) && request.method !== 'get' && request.method !== 'patch');

const CUSTOMER_PATHS = /\/(currentUser|order|coupons|page|preferredStore|ymme|customers)(\/|\?|$)/;

/** Only this customer may see the reply. Categories and other public data are the same for everybody. */
export const isCustomerSpecific = (request: AxiosRequestConfig) =>
  CUSTOMER_PATHS.test(request.url ?? '') && !changesCustomer(request);

/** An empty reply is valid here: a guest has no account, and a sign-in answers with cookies alone. */
export const mayReplyEmpty = ({ url = '' }: AxiosRequestConfig) =>
  [
    URLBuilderNew.getLoginUserV2(),
    URLBuilderRA.getOTPUrl(),
    URLBuilderRA.resetPasswordUrl(),
    URLBuilderNew.getStartSessionUrl(),
    URLBuilderNew.getCurrentUserUrl(),
    URLBuilderNew.getRewardsUrl(),
    URLBuilderNew.verifyCheckoutUrl(),
  ].includes(url);
