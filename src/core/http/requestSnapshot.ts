import axios, {
  AxiosHeaders,
  type AxiosInstance,
  type AxiosRequestConfig,
  type InternalAxiosRequestConfig,
} from 'axios';
import { getForegroundTime } from '@/core/foreground';
import type { SentCookies } from '@/core/cookies/cookies';
import { REQUEST_TIMEOUT_MS } from '@/core/withTimeout';
import { guardCustomer } from '@/core/session/guardCustomer';
import { isCustomerSpecific } from './requestKinds';

export const createCustomerChangedError = () => new Error('The customer has changed since.');

/** How a request was sent, for the code that handles its reply. A class, because axios copies plain objects in its config. */
export class RequestSnapshot {
  cookies: SentCookies = { text: '', customer: guardCustomer() };

  constructor(
    readonly fullUrl: string,
    /** The request as its caller made it, for sending it again. */
    readonly request: AxiosRequestConfig,
  ) {}

  get hasCustomerChanged(): boolean {
    return this.cookies.customer.hasChanged();
  }

  /** The customer has changed, and only the former one may see the reply. */
  get isForFormerCustomer(): boolean {
    return this.hasCustomerChanged && isCustomerSpecific(this.request);
  }

  /** Stops a request of the former customer, and a change whose caller has already reported a timeout. */
  throwIfAbandoned(): void {
    const { method, requestedAt = getForegroundTime() } = this.request;
    if (this.isForFormerCustomer) throw createCustomerChangedError();
    if (method !== 'get' && getForegroundTime() - requestedAt >= REQUEST_TIMEOUT_MS)
      throw new Error('Nobody waits for this change any more.');
  }
}

declare module 'axios' {
  interface AxiosRequestConfig<D, P> {
    /** Renews the session, or is sent again after that. Neither waits for a renewal nor starts another. */
    isRenewal?: boolean;
    /** Sent again because the app had no cookies after the first reply. Not repeated a second time. */
    isRetry?: boolean;
    /** A POST that only reads. */
    isQuery?: boolean;
    /** When the caller began to wait, by `getForegroundTime`. */
    requestedAt?: number;
    snapshot?: RequestSnapshot;
  }
}

export type OutgoingConfig = InternalAxiosRequestConfig & { snapshot: RequestSnapshot };

/** Leaves out the client's own headers: they are added again when the request is sent again. */
export function snapshotRequest(config: InternalAxiosRequestConfig, client: AxiosInstance): RequestSnapshot {
  const clientHeaders = client.defaults.headers;
  const callerHeaders = Object.entries(config.headers).filter(
    ([name, value]) => value !== clientHeaders[name],
  );
  return new RequestSnapshot(axios.getUri({ baseURL: config.baseURL, url: config.url }), {
    ...config,
    headers: Object.fromEntries(callerHeaders),
    requestedAt: config.requestedAt ?? getForegroundTime(),
  });
}

/** Other companies get the caller's own headers and these three, nothing about the session or the customer. */
export function removeAppHeaders(config: OutgoingConfig): void {
  const headers = new AxiosHeaders(config.snapshot.request.headers as AxiosHeaders);
  for (const name of ['Content-Type', 'Accept', 'User-Agent'])
    headers.set(name, config.headers.get(name) ?? null, false);
  config.headers = headers;
}
