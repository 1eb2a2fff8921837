import './redactErrors';
import axios, {
  type AxiosError,
  type AxiosRequestConfig,
  type RawAxiosRequestHeaders,
  type AxiosResponse,
  type CustomParamsSerializer,
  isAxiosError,
} from 'axios';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { AKAMAI_BOT_DENY_REQUEST, GENERIC_ERROR_MESSAGE } from '@/core/constants';
import {
  cookieParser,
  hasCookies,
  parseCookieString,
  readCookies,
  storeReplyCookies,
  storeSignInCookies,
} from '@/core/cookies/cookies';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { isRetailerHost } from '@/core/environment/hosts';
import { withTimeout } from '@/core/withTimeout';
import { setMaintenanceBreak } from '../store/appSlice';
import { dispatch } from '@/core/store/storeAccess';
import { digest } from '@/platform/digest';
import { httpAdapter } from '@/platform/http-transport';
import { Dynatrace } from '@/platform/vendors/dynatrace';
import { PerimeterX, setShouldUserBeMarkedAsHuman, setUserStatus } from './botProtection';
import { services } from './services';
import { createCustomerChangedError, type RequestSnapshot } from './requestSnapshot';
import { isDataMissing, transformResponse } from './normalizeReply';
import {
  isPageHeaderRequest,
  isHealthCheck,
  isSignInOrSignUp,
  mayReplaceSession,
  isSessionStart,
  checksPassword,
} from './requestKinds';
import { JSON_TYPE, Sender } from './sender';

/** The error for a reply with a status such as 401 or 500. A request without any reply fails with another error. */
interface FailedReply extends AxiosError {
  config: NonNullable<AxiosError['config']> & { snapshot: RequestSnapshot };
  response: AxiosResponse;
}

const isFailedReply = (error: unknown): error is FailedReply =>
  isAxiosError(error) && !!error.response && !!error.config?.snapshot;

const isHuman = (status = '') => status.toLowerCase() === 'human';

/** The URL that has answered. After a redirect it differs from the requested one. */
const getFinalUrl = ({ request, config }: AxiosResponse): string =>
  (request as { responseURL?: string } | undefined)?.responseURL || config.snapshot?.fullUrl || '';

/** The monitoring gets only a hash of the session id: with the id itself, its readers could take the session over. */
const identifySession = (id: string) =>
  digest(id)
    .then(Dynatrace.identifyUser)
    .catch(() => {});

/** Has the form of the back end's own errors. Used when a web page came instead. */
const createServerError = () =>
  Object.assign(new Error(), {
    name: '',
    response: {
      data: {
        errorCodeDescription: '',
        errorMessageKey: '',
        errorCode: '',
        errorMessageDefault: GENERIC_ERROR_MESSAGE,
        errorPath: '',
      },
    },
  });

const externalConfig = { adapter: httpAdapter, withCredentials: false, transformResponse };

/** The HTTP client of the retailer's back ends. This half handles replies, `Sender` handles requests. */
export class Fetcher extends Sender {
  _activeResponseInterceptor = 0;
  _isMaintenanceBreak = false;

  setResponseInterceptor(): void {
    const replies = this._instance?.interceptors.response;
    if (!replies) return;
    replies.eject(this._activeResponseInterceptor);
    this._activeResponseInterceptor = replies.use(
      async (response) => {
        const reply = await this.setCookiesFromResponseInterceptor(response);
        // The customer changed while this was in flight. Reject it, so that the next one never sees the data.
        if (response.config.snapshot?.isForFormerCustomer) throw createCustomerChangedError();
        if (isDataMissing(reply)) throw createServerError();
        return reply;
      },
      (error: unknown) => this._handleResponseError(error),
    );
  }

  async setCookiesFromResponseInterceptor(response: AxiosResponse): Promise<AxiosResponse> {
    const { snapshot, url = '', method, isRenewal, isRetry } = response.config;
    // A reply of another company says nothing about our session or our site.
    if (!snapshot || !isRetailerHost(getFinalUrl(response))) return response;
    this._isMaintenanceBreak = false;
    if (url.includes(URLBuilderNew.getLogoutUrl())) return response;

    const setCookies = response.headers['set-cookie'];
    // A successful request must not fail because its cookies can't be stored.
    if (setCookies) await this._processSetCookieHeader(setCookies, response.config).catch(notifyAboutError);
    const needsNoCookies = isSessionStart(response.config) || isHealthCheck(response.config);
    // The cookies may also be missing because the customer has just signed out. That needs no new session.
    if (isRetry || snapshot.hasCustomerChanged || needsNoCookies || (await hasCookies())) return response;

    if (method !== 'get') {
      // A change must not be sent twice. The next request waits for the new session.
      void this._startNewSession();
      return response;
    }
    await this._startNewSession();
    const flags = { isRetry: true };
    return isRenewal ? this.sendRequest(snapshot, flags) : this.enqueueRequest(snapshot, flags);
  }

  async _processSetCookieHeader(setCookies: readonly string[], config: AxiosRequestConfig): Promise<void> {
    if (isHuman(cookieParser(setCookies)._pxdc)) setShouldUserBeMarkedAsHuman();
    const sentCookies = config.snapshot?.cookies ?? (await readCookies());
    const currentCookies = isSignInOrSignUp(config)
      ? await storeSignInCookies(sentCookies, setCookies)
      : await storeReplyCookies(sentCookies, setCookies, mayReplaceSession(config));
    const { JSESSIONID } = parseCookieString(currentCookies);
    if (JSESSIONID) void identifySession(JSESSIONID);
  }

  async _handleResponseError(error: unknown): Promise<AxiosResponse> {
    if (!isFailedReply(error)) throw error;
    const { status } = error.response;
    if (status === 500 || status === 502) return this._handleServerError(error);
    if (!isRetailerHost(getFinalUrl(error.response))) throw error;
    if (status === 503) return this._handleMaintenanceBreak(error);
    if (status === 403) return this._handleForbiddenError(error);
    if (status === 401) return this._handleUnauthorizedError(error);
    throw error;
  }

  async _handleServerError(error: FailedReply): Promise<never> {
    const isPage = /text\/(xml|html)/.test(String(error.response.headers['content-type']));
    throw isPage && !isHealthCheck(error.config) && !this._isMaintenanceBreak ? createServerError() : error;
  }

  async _handleMaintenanceBreak(error: FailedReply): Promise<never> {
    const { verifyMaintenanceBreak } = services();
    if (!this._isMaintenanceBreak && !isHealthCheck(error.config)) {
      const isUp = await verifyMaintenanceBreak().then(
        () => true,
        () => false,
      );
      if (isUp) throw error;
      this._isMaintenanceBreak = true;
      dispatch(setMaintenanceBreak(true));
    }
    throw new Error('Maintenance Break');
  }

  async _handleForbiddenError(error: FailedReply): Promise<AxiosResponse> {
    const { config, response } = error;
    const status = cookieParser(response.headers['set-cookie'] ?? [])._pxdc;
    if (status && !isHuman(status)) setUserStatus(status);

    const body = JSON.stringify(response.data ?? '');
    const answer = await PerimeterX.handleResponse(body, response.status, getFinalUrl(response)).catch(
      () => '',
    );
    // The caller's timeout starts again, as the customer needed time for the challenge.
    if (answer === 'solved') return this.sendRequest(config.snapshot, { requestedAt: undefined });
    trackEvent(AKAMAI_BOT_DENY_REQUEST, {
      requestUrl: config.url?.split('?')[0], // some queries hold a customer's phone number
      baseUrl: config.baseURL,
      method: config.method,
      errorMessage: error.message,
    });
    throw error;
  }

  async _handleUnauthorizedError(error: FailedReply): Promise<AxiosResponse> {
    const { isRenewal, snapshot } = error.config;
    if (isRenewal || checksPassword(error.config) || snapshot.isForFormerCustomer) throw error;
    if (this._isBusy) {
      // The renewal may be waiting for this session start.
      if (isSessionStart(error.config)) throw error;
      return this.enqueueRequest(snapshot);
    }
    const { renewSession, endExpiredSession, checkSession } = services();
    this._isBusy = true;
    try {
      const isRenewed = await withTimeout(renewSession()).then(
        () => true,
        () => false,
      );
      // A failed renewal may sign the customer out. A guest may still read public data.
      const isAllowedForGuest = snapshot.hasCustomerChanged && !snapshot.isForFormerCustomer;
      if (!isRenewed && !isAllowedForGuest) throw error;
      return await this.sendRequest(snapshot, { isRenewal: true }).catch((failure: unknown) => {
        // Only a second 401 means that the renewal didn't help. Any other failure is the request's own.
        if (!isFailedReply(failure) || failure.response.status !== 401) throw failure;
        void (isPageHeaderRequest(error.config) ? endExpiredSession() : checkSession());
        throw error;
      });
    } finally {
      this._isBusy = false;
    }
  }

  /** For other companies: no cookies, no session, and none of the error handling above. */
  async getExternalUrl<Reply>(
    url: string,
    params?: object,
    paramsSerializer?: CustomParamsSerializer,
    ownHeaders?: RawAxiosRequestHeaders,
  ): Promise<Reply> {
    const headers = { 'Content-Type': JSON_TYPE, Accept: 'application/json, text/plain', ...ownHeaders };
    const reply = await axios.get<Reply>(url, { ...externalConfig, params, paramsSerializer, headers });
    if (isDataMissing(reply)) throw createServerError();
    return reply.data;
  }

  async postExternalUrl<Reply>(
    url: string,
    data?: unknown,
    formEncoded = false,
    config: AxiosRequestConfig = {},
  ): Promise<Reply> {
    const body = formEncoded ? new URLSearchParams(data as Record<string, string>).toString() : data;
    return (await axios.post<Reply>(url, body, { ...externalConfig, ...config })).data;
  }
}
