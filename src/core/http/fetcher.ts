import './errorJson';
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
import { customerHasChanged, type RequestSnapshot } from './requestSnapshot';
import { isNoData, transformResponse } from './readReply';
import {
  asksWhoIsThere,
  isProbe,
  isSignIn,
  opensSession,
  startsSession,
  takesPassword,
} from './requestKinds';
import { JSON_TYPE, Sender } from './sender';

/** What a back end answered to a request of this client that it refused. */
interface Refusal extends AxiosError {
  config: NonNullable<AxiosError['config']> & { snapshot: RequestSnapshot };
  response: AxiosResponse;
}

const isRefusal = (error: unknown): error is Refusal =>
  isAxiosError(error) && !!error.response && !!error.config?.snapshot;

const isHuman = (status = '') => status.toLowerCase() === 'human';

/** The address that answered: after a redirect it isn't the one that was asked. */
const getAddress = ({ request, config }: AxiosResponse): string =>
  (request as { responseURL?: string } | undefined)?.responseURL || config.snapshot?.address || '';

/** Whoever reads the monitoring can tell sessions apart, but can't take one over. */
const identifySession = (id: string) =>
  digest(id)
    .then(Dynatrace.identifyUser)
    .catch(() => {});

/** Reads like an error of the back end, in place of the web page that came. */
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

const outside = { adapter: httpAdapter, withCredentials: false, transformResponse };

/** The one HTTP client of the retailer's back ends. This is its way back: what becomes of a reply. */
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
        // Whoever asked learns it as a failure, and so never shows one customer's data to the next.
        if (response.config.snapshot?.isOutdated) throw customerHasChanged();
        if (isNoData(reply)) throw createServerError();
        return reply;
      },
      (error: unknown) => this._handleResponseError(error),
    );
  }

  async setCookiesFromResponseInterceptor(response: AxiosResponse): Promise<AxiosResponse> {
    const { snapshot, url = '', method, isRenewal, isRepeat } = response.config;
    // What another company answers says nothing about our session or our site.
    if (!snapshot || !isRetailerHost(getAddress(response))) return response;
    this._isMaintenanceBreak = false;
    if (url.includes(URLBuilderNew.getLogoutUrl())) return response;

    const setCookies = response.headers['set-cookie'];
    // What has worked stays so, also when a full phone can't keep its cookies.
    if (setCookies) await this._processSetCookieHeader(setCookies, response.config).catch(notifyAboutError);
    const needsNone = startsSession(response.config) || isProbe(response.config);
    // A late reply to a customer who has left doesn't mean that the next one lacks a session.
    if (isRepeat || snapshot.hasNewCustomer || needsNone || (await hasCookies())) return response;

    if (method !== 'get') {
      // What has worked must not be done twice. The next request waits for the new session.
      void this._startNewSession();
      return response;
    }
    await this._startNewSession();
    const marks = { isRepeat: true };
    return isRenewal ? this.sendRequest(snapshot, marks) : this.enqueueRequest(snapshot, marks);
  }

  async _processSetCookieHeader(setCookies: readonly string[], config: AxiosRequestConfig): Promise<void> {
    if (isHuman(cookieParser(setCookies)._pxdc)) setShouldUserBeMarkedAsHuman();
    const sent = config.snapshot?.cookies ?? (await readCookies());
    const stored = isSignIn(config)
      ? await storeSignInCookies(sent, setCookies)
      : await storeReplyCookies(sent, setCookies, opensSession(config));
    const { JSESSIONID } = parseCookieString(stored);
    if (JSESSIONID) void identifySession(JSESSIONID);
  }

  async _handleResponseError(error: unknown): Promise<AxiosResponse> {
    if (!isRefusal(error)) throw error;
    const { status } = error.response;
    if (status === 500 || status === 502) return this._handleServerError(error);
    if (!isRetailerHost(getAddress(error.response))) throw error;
    if (status === 503) return this._handleMaintenanceBreak(error);
    if (status === 403) return this._handleForbiddenError(error);
    if (status === 401) return this._handleUnauthorizedError(error);
    throw error;
  }

  async _handleServerError(error: Refusal): Promise<never> {
    const isPage = /text\/(xml|html)/.test(String(error.response.headers['content-type']));
    throw isPage && !isProbe(error.config) && !this._isMaintenanceBreak ? createServerError() : error;
  }

  async _handleMaintenanceBreak(error: Refusal): Promise<never> {
    const { verifyMaintenanceBreak } = services();
    if (!this._isMaintenanceBreak && !isProbe(error.config)) {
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

  async _handleForbiddenError(error: Refusal): Promise<AxiosResponse> {
    const { config, response } = error;
    const status = cookieParser(response.headers['set-cookie'] ?? [])._pxdc;
    if (status && !isHuman(status)) setUserStatus(status);

    const body = JSON.stringify(response.data ?? '');
    const answer = await PerimeterX.handleResponse(body, response.status, getAddress(response)).catch(
      () => '',
    );
    // The time that the customer took for the challenge doesn't count. What the repeated call says is the answer.
    if (answer === 'solved') return this.sendRequest(config.snapshot, { askedAt: undefined });
    trackEvent(AKAMAI_BOT_DENY_REQUEST, {
      requestUrl: config.url?.split('?')[0], // some queries hold a customer's phone number
      baseUrl: config.baseURL,
      method: config.method,
      errorMessage: error.message,
    });
    throw error;
  }

  async _handleUnauthorizedError(error: Refusal): Promise<AxiosResponse> {
    const { isRenewal, snapshot } = error.config;
    if (isRenewal || takesPassword(error.config) || snapshot.isOutdated) throw error;
    if (this._isBusy) {
      // The renewal may itself be waiting for this new session.
      if (startsSession(error.config)) throw error;
      return this.enqueueRequest(snapshot);
    }
    const { renewSession, endLapsedSession, checkSession } = services();
    this._isBusy = true;
    try {
      const isRenewed = await withTimeout(renewSession()).then(
        () => true,
        () => false,
      );
      // A guest is left when the back end no longer knows the customer. What is the same for everybody they get too.
      const isForGuest = snapshot.hasNewCustomer && !snapshot.isOutdated;
      if (!isRenewed && !isForGuest) throw error;
      return await this.sendRequest(snapshot, { isRenewal: true }).catch((failure: unknown) => {
        // Only another 401 says that the renewal was in vain. Any other failure is the request's own.
        if (!isRefusal(failure) || failure.response.status !== 401) throw failure;
        void (asksWhoIsThere(error.config) ? endLapsedSession() : checkSession());
        throw error;
      });
    } finally {
      this._isBusy = false;
    }
  }

  /** Asks another company: no cookies, no session, nothing of the above. */
  async getExternalUrl<Reply>(
    url: string,
    params?: object,
    paramsSerializer?: CustomParamsSerializer,
    ownHeaders?: RawAxiosRequestHeaders,
  ): Promise<Reply> {
    const headers = { 'Content-Type': JSON_TYPE, Accept: 'application/json, text/plain', ...ownHeaders };
    const reply = await axios.get<Reply>(url, { ...outside, params, paramsSerializer, headers });
    if (isNoData(reply)) throw createServerError();
    return reply.data;
  }

  async postExternalUrl<Reply>(
    url: string,
    data?: unknown,
    formEncoded = false,
    config: AxiosRequestConfig = {},
  ): Promise<Reply> {
    const body = formEncoded ? new URLSearchParams(data as Record<string, string>).toString() : data;
    return (await axios.post<Reply>(url, body, { ...outside, ...config })).data;
  }
}
