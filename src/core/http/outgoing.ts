import axios, {
  AxiosHeaders,
  type AxiosInstance,
  type AxiosRequestConfig,
  type InternalAxiosRequestConfig,
} from 'axios';
import { countClearings, type SentCookies } from '@/core/cookies/cookies';

/** How a request went out, for whoever handles its reply. A class, because axios copies plain objects on the way. */
export class Departure {
  cookies: SentCookies = { text: '', clearings: countClearings() };

  constructor(
    readonly address: string,
    /** The request as its caller made it, to be sent again. */
    readonly request: AxiosRequestConfig,
  ) {}

  /** The customer has signed out since. */
  get isOutdated(): boolean {
    return this.cookies.clearings !== countClearings();
  }
}

declare module 'axios' {
  interface AxiosRequestConfig<D, P> {
    /** Sent for a renewal of the session: it may neither wait for that renewal nor start another. */
    isRenewal?: boolean;
    /** Sent again because the app held no cookies. Once is enough. */
    isRepeat?: boolean;
    departure?: Departure;
  }
}

export type OutgoingConfig = InternalAxiosRequestConfig & { departure: Departure };

/** Keeps the caller's part of a request apart from what the client adds: that is added anew when it is sent again. */
export function createDeparture(config: InternalAxiosRequestConfig, client: AxiosInstance): Departure {
  const added = client.defaults.headers;
  const own = Object.entries(config.headers).filter(([name, value]) => value !== added[name]);
  return new Departure(axios.getUri({ baseURL: config.baseURL, url: config.url }), {
    ...config,
    headers: Object.fromEntries(own),
  });
}

/** Other companies learn nothing that names the retailer's app or its customer. */
export function keepNeutralHeaders(config: OutgoingConfig): void {
  const headers = new AxiosHeaders(config.departure.request.headers as AxiosHeaders);
  for (const name of ['Content-Type', 'Accept', 'User-Agent'])
    headers.set(name, config.headers.get(name) ?? null, false);
  config.headers = headers;
}
