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
  customerHasChanged,
  type RequestSnapshot,
  keepNeutralHeaders,
  type OutgoingConfig,
} from './requestSnapshot';
import { transformResponse } from './readReply';
import { belongsToSession, needsSession, opensAccount, startsSession } from './requestKinds';
import { SessionKeeper } from './sessionKeeper';

export const JSON_TYPE = 'application/json;charset=UTF-8';
const FORM_TYPE = 'application/x-www-form-urlencoded';
const POLL_MS = 1000;
/** Every other request waits for the start of a session. */
const LONGEST_START_MS = 5000;

/** The way out: what a request carries, and what must be there before it goes. */
export abstract class Sender extends SessionKeeper {
  _instance?: AxiosInstance;
  _activeRequestInterceptor = 0;
  /** A renewal of the session is under way. */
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
      // axios writes an object in the form that the content type names.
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

  /** It changes nothing, so it may end as soon as a read that nobody answers. */
  async ask<Reply>(url: string, question: unknown): Promise<Reply> {
    const client = await this._getInstance();
    return (await client.post<Reply>(url, question, { timeout: REQUEST_TIMEOUT_MS, isQuery: true })).data;
  }

  put<Reply>(url: string, data?: unknown, formEncoded?: boolean): Promise<Reply> {
    return this._genericRequest(url, data, 'PUT', formEncoded);
  }

  async get<Reply>(url: string, params?: object): Promise<Reply> {
    const client = await this._getInstance();
    const reply = await client.get<Reply>(url, {
      params,
      headers: { 'Content-Type': JSON_TYPE },
      // Without a body axios would drop the content type. It takes null for one, which then isn't sent.
      data: null,
      transformRequest: (data: unknown) => data,
    });
    return reply.data;
  }

  /** Sends what renews the session. It waits for nothing that may itself wait for the renewal. */
  async renew(url: string, data: unknown): Promise<void> {
    const client = await this._getInstance();
    await client.post(url, data, { isRenewal: true });
  }

  async waitForNoBusy(): Promise<void> {
    while (this._isBusy) await wait(POLL_MS);
  }

  /** Sends a request again once no renewal of the session is under way. */
  async enqueueRequest(snapshot: RequestSnapshot, marks?: AxiosRequestConfig): Promise<AxiosResponse> {
    await this.waitForNoBusy();
    return this.sendRequest(snapshot, marks);
  }

  /** Sends a request again, as its caller made it. */
  async sendRequest(snapshot: RequestSnapshot, marks?: AxiosRequestConfig): Promise<AxiosResponse> {
    if (snapshot.isOutdated) throw customerHasChanged();
    return (await this._getInstance()).request({ ...snapshot.request, ...marks });
  }

  setRequestInterceptor(): void {
    const client = this._instance;
    if (!client) return;
    client.interceptors.request.eject(this._activeRequestInterceptor);
    this._activeRequestInterceptor = client.interceptors.request.use(async (config) => {
      const snapshot = snapshotRequest(config, client);
      if (needsSession(config)) await (this._newSessionRequest ?? this.refreshSession());
      if (startsSession(config)) config.timeout = LONGEST_START_MS;
      return this.getRequestConfig(Object.assign(config, { snapshot }));
    });
  }

  /** Cookies go by the address that the request really goes to, not by the client's base address. */
  async getRequestConfig(config: OutgoingConfig): Promise<OutgoingConfig> {
    if (isRetailerHost(config.snapshot.address)) await this._addCookies(config);
    else keepNeutralHeaders(config);
    // A picture of Home, asked for first, must not hide that the session is days old.
    if (belongsToSession(config)) this.setLastAPICallTimestamp(Date.now());
    return config;
  }

  async _addCookies(config: OutgoingConfig): Promise<void> {
    const { url, method, baseURL, headers, snapshot } = config;
    const stored = await readCookies();
    snapshot.checkIsWanted(); // it may have waited for a session
    snapshot.cookies = stored;
    const { text } = snapshot.cookies;
    const { stagingAccessCookie: access } = buildEnvironment;
    const accessPair =
      access && isStagingHost(snapshot.address) ? `${access.name}=${access.value}` : undefined;
    const cookies = [text, accessPair].filter(Boolean).join('; ');
    if (cookies) headers.set('Cookie', cookies);
    if (!text) return;

    const sensorData =
      shouldUseAkamaiBot(baseURL) && isProtectedRoute(method, url) ? await getSensorData() : undefined;
    if (sensorData) headers.set('X-acf-sensor-data', sensorData);
    if (opensAccount(config)) headers.set('Accept', 'application/json, text/plain, */*');
    if (url === URLBuilderRA.accountExistenceInformationUrl())
      headers.set('Content-Type', 'application/json');
  }

  /** The shared client. New bot-protection headers mean a new one; requests on their way end on the old. */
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
      paramsSerializer: { indexes: null }, // a list repeats its key, as in the endpoint tables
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
