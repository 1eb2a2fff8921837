import axios, {
  AxiosHeaders,
  type AxiosInstance,
  type AxiosRequestConfig,
  type InternalAxiosRequestConfig,
} from 'axios';
import { getForegroundTime } from '@/core/foreground';
import type { SentCookies } from '@/core/cookies/cookies';
import { REQUEST_TIMEOUT_MS } from '@/core/withTimeout';
import { countCustomers } from '@/core/session/guardCustomer';
import { isForOneCustomer } from './requestKinds';

export const customerHasChanged = () => new Error('The customer has changed since.');

/** How a request went out, for whoever handles its reply. A class, because axios copies plain objects on the way. */
export class RequestSnapshot {
  cookies: SentCookies = { text: '', customer: countCustomers() };

  constructor(
    readonly address: string,
    /** The request as its caller made it, to be sent again. */
    readonly request: AxiosRequestConfig,
  ) {}

  /** Somebody has signed in or out since, or the session has lapsed. */
  get hasNewCustomer(): boolean {
    return this.cookies.customer !== countCustomers();
  }

  /** It concerned the former customer alone. */
  get isOutdated(): boolean {
    return this.hasNewCustomer && isForOneCustomer(this.request);
  }

  /** Nothing is done in the name of the next customer, nor after somebody was told that it has failed. */
  checkIsWanted(): void {
    const { method, askedAt = getForegroundTime() } = this.request;
    if (this.isOutdated) throw customerHasChanged();
    if (method !== 'get' && getForegroundTime() - askedAt >= REQUEST_TIMEOUT_MS)
      throw new Error('Nobody waits for this change any more.');
  }
}

declare module 'axios' {
  interface AxiosRequestConfig<D, P> {
    /** Sent for a renewal of the session: it may neither wait for that renewal nor start another. */
    isRenewal?: boolean;
    /** Sent again because the app held no cookies. Once is enough. */
    isRepeat?: boolean;
    /** It is posted, but changes nothing. */
    isQuery?: boolean;
    /** When its caller began to wait for it, by `getForegroundTime`. */
    askedAt?: number;
    snapshot?: RequestSnapshot;
  }
}

export type OutgoingConfig = InternalAxiosRequestConfig & { snapshot: RequestSnapshot };

/** Keeps the caller's part of a request apart from what the client adds: that is added anew when it is sent again. */
export function snapshotRequest(config: InternalAxiosRequestConfig, client: AxiosInstance): RequestSnapshot {
  const added = client.defaults.headers;
  const own = Object.entries(config.headers).filter(([name, value]) => value !== added[name]);
  return new RequestSnapshot(axios.getUri({ baseURL: config.baseURL, url: config.url }), {
    ...config,
    headers: Object.fromEntries(own),
    askedAt: config.askedAt ?? getForegroundTime(),
  });
}

/** Other companies learn nothing that names the retailer's app or its customer. */
export function keepNeutralHeaders(config: OutgoingConfig): void {
  const headers = new AxiosHeaders(config.snapshot.request.headers as AxiosHeaders);
  for (const name of ['Content-Type', 'Accept', 'User-Agent'])
    headers.set(name, config.headers.get(name) ?? null, false);
  config.headers = headers;
}
