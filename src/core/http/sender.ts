import axios, {
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type Method,
  type RawAxiosRequestHeaders,
} from 'axios';
import { readCookies } from '@/core/cookies/cookies';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { isRetailerHost, isStagingHost } from '@/core/environment/hosts';
import { getSalesChannel } from '@/core/environment/salesChannel';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { REQUEST_TIMEOUT_MS } from '@/core/withTimeout';
import { wait } from '@/core/wait';
import { buildEnvironment } from '@/platform/environment';
import { httpAdapter } from '@/platform/http-transport';
import { getSensorData, isProtectedRoute, PerimeterX, shouldUseAkamaiBot } from './botProtection';
import {
  snapshotRequest,
  createCustomerChangedError,
  type RequestSnapshot,
  removeAppHeaders,
  type OutgoingConfig,
} from './requestSnapshot';
import { transformResponse } from './normalizeReply';
import { usesSession, mustWaitForSession, isSignUp, isSessionStart } from './requestKinds';
import { SessionKeeper } from './sessionKeeper';

export const JSON_TYPE = 'application/json;charset=UTF-8';
const FORM_TYPE = 'application/x-www-form-urlencoded';
const POLL_MS = 1000;
/** Short, because other requests wait until the session has started. */
const SESSION_START_TIMEOUT_MS = 5000;

/** The request half of the HTTP client: adds cookies and headers, and waits for a session first. */
export abstract class Sender extends SessionKeeper {
  _instance?: AxiosInstance;
  _activeRequestInterceptor = 0;
  /** A renewal of the session is in flight. */
  _isBusy = false;

  _building?: Promise<AxiosInstance>;

  abstract setResponseInterceptor(): void;

  async _genericRequest<Reply>(
    url: string,
    data: unknown,
    method: Method,
    formEncoded = false,
    headers?: RawAxiosRequestHeaders,
  ): Promise<Reply> {
    const client = await this._getInstance();
    const reply = await client.request<Reply>({
      url,
      method,
      // axios encodes an object by its content type.
      data: formEncoded ? (data ?? {}) : data,
      headers: formEncoded ? { 'Content-Type': FORM_TYPE } : headers,
    });
    return reply.data;
  }

  delete<Reply>(url: string, data?: unknown, formEncoded?: boolean): Promise<Reply> {
    return this._genericRequest(url, data, 'DELETE', formEncoded, { 'Content-Type': null });
  }

  patch<Reply>(url: string, data?: unknown, formEncoded?: boolean): Promise<Reply> {
    return this._genericRequest(url, data, 'PATCH', formEncoded);
  }

  post<Reply>(
    url: string,
    data?: unknown,
    formEncoded?: boolean,
    headers?: RawAxiosRequestHeaders,
  ): Promise<Reply> {
    return this._genericRequest(url, data, 'POST', formEncoded, headers);
  }

  /** For a POST that only reads, so it may time out as early as a GET. */
  async postQuery<Reply>(url: string, query: unknown): Promise<Reply> {
    const client = await this._getInstance();
    return (await client.post<Reply>(url, query, { timeout: REQUEST_TIMEOUT_MS, isQuery: true })).data;
  }

  put<Reply>(url: string, data?: unknown, formEncoded?: boolean): Promise<Reply> {
    return this._genericRequest(url, data, 'PUT', formEncoded);
  }

  async get<Reply>(url: string, params?: object): Promise<Reply> {
    const client = await this._getInstance();
    const reply = await client.get<Reply>(url, {
      params,
      headers: { 'Content-Type': JSON_TYPE },
      // axios drops the content type if there is no body. Null counts as a body, but isn't sent.
      data: null,
      transformRequest: (data: unknown) => data,
    });
    return reply.data;
  }

  /** Renews the session. This request must not wait for one that waits for the renewal. */
  async renew(url: string, data: unknown): Promise<void> {
    const client = await this._getInstance();
    await client.post(url, data, { isRenewal: true });
  }

  async waitForNoBusy(): Promise<void> {
    while (this._isBusy) await wait(POLL_MS);
  }

  /** Sends a request again when no renewal of the session is in flight. */
  async enqueueRequest(snapshot: RequestSnapshot, flags?: AxiosRequestConfig): Promise<AxiosResponse> {
    await this.waitForNoBusy();
    return this.sendRequest(snapshot, flags);
  }

  /** Sends a request again, as its caller made it. */
  async sendRequest(snapshot: RequestSnapshot, flags?: AxiosRequestConfig): Promise<AxiosResponse> {
    if (snapshot.isForFormerCustomer) throw createCustomerChangedError();
    return (await this._getInstance()).request({ ...snapshot.request, ...flags });
  }

  setRequestInterceptor(): void {
    const client = this._instance;
    if (!client) return;
    client.interceptors.request.eject(this._activeRequestInterceptor);
    this._activeRequestInterceptor = client.interceptors.request.use(async (config) => {
      const snapshot = snapshotRequest(config, client);
      if (mustWaitForSession(config)) await (this._newSessionRequest ?? this.refreshSession());
      if (isSessionStart(config)) config.timeout = SESSION_START_TIMEOUT_MS;
      return this.getRequestConfig(Object.assign(config, { snapshot }));
    });
  }

  /** The full URL decides about cookies, as not every request goes to the client's `baseURL`. */
  async getRequestConfig(config: OutgoingConfig): Promise<OutgoingConfig> {
    if (isRetailerHost(config.snapshot.fullUrl)) await this._addCookies(config);
    else removeAppHeaders(config);
    // Other requests don't keep the session alive, so they must not restart its idle time.
    if (usesSession(config)) this.setLastAPICallTimestamp(Date.now());
    return config;
  }

  async _addCookies(config: OutgoingConfig): Promise<void> {
    const { url, method, baseURL, headers, snapshot } = config;
    const stored = await readCookies();
    snapshot.throwIfAbandoned(); // the request may have waited for a session
    snapshot.cookies = stored;
    const { text } = snapshot.cookies;
    const { stagingAccessCookie: access } = buildEnvironment;
    const accessPair =
      access && isStagingHost(snapshot.fullUrl) ? `${access.name}=${access.value}` : undefined;
    const cookies = [text, accessPair].filter(Boolean).join('; ');
    if (cookies) headers.set('Cookie', cookies);
    if (!text) return;

    const sensorData =
      shouldUseAkamaiBot(baseURL) && isProtectedRoute(method, url) ? await getSensorData() : undefined;
    if (sensorData) headers.set('X-acf-sensor-data', sensorData);
    if (isSignUp(config)) headers.set('Accept', 'application/json, text/plain, */*');
    if (url === URLBuilderRA.accountExistenceInformationUrl())
      headers.set('Content-Type', 'application/json');
  }

  /** The shared client, built again for new bot-protection headers. Requests in flight finish on the old one. */
  async _getInstance(): Promise<AxiosInstance> {
    if (this._building) return this._building;
    if (this._instance && !PerimeterX.didHeadersUpdate()) return this._instance;
    this._building = this._createInstance();
    try {
      return await this._building;
    } finally {
      this._building = undefined;
    }
  }

  async _createInstance(): Promise<AxiosInstance> {
    const botHeaders = await PerimeterX.getHeaders();
    this._instance = axios.create({
      baseURL: ServiceModuleBridge.kvUrl,
      withCredentials: false,
      adapter: httpAdapter,
      transformResponse,
      paramsSerializer: { indexes: null }, // a list becomes "ids=1&ids=2"
      headers: {
        'Content-Type': JSON_TYPE,
        Accept: 'application/json, text/plain',
        'X-Requested-By': ServiceModuleBridge.xRequestedBy,
        'User-Agent': ServiceModuleBridge.getUserAgent(),
        'Sales-Channel': getSalesChannel(),
        'calling-client': 'TREL-MOBILE',
        ...botHeaders,
      },
    });
    this.setRequestInterceptor();
    this.setResponseInterceptor();
    return this._instance;
  }
}
