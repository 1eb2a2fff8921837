import axios, { AxiosHeaders, type AxiosResponse } from 'axios';
import { sendWithAdapter } from './sendWithAdapter';
import type { HttpTransportPlatform } from './types';

const send = axios.getAdapter(['xhr', 'http']);

/** Headers that a page may not set itself. */
const carried = ['Cookie', 'User-Agent'];

/** Nor may it read `Set-Cookie`. */
const restoreCookies = (headers: AxiosResponse['headers']) => {
  const carried: string | undefined = headers['x-app-set-cookie'];
  if (!carried) return;
  headers['set-cookie'] = JSON.parse(decodeURIComponent(carried));
  delete headers['x-app-set-cookie'];
};

/**
 * The headers travel under carrier names. The browser build therefore needs a server in front of the shop's that turns
 * `X-App-Cookie` into `Cookie` and so on, and `Set-Cookie` into `X-App-Set-Cookie`, as the local back end does. On
 * plain static hosting nobody stays signed in.
 */
export const httpAdapter: HttpTransportPlatform['httpAdapter'] = (config) => {
  const headers = new AxiosHeaders(config.headers);
  for (const name of carried) {
    const value = headers.get(name);
    headers.delete(name);
    if (value) headers.set(`X-App-${name}`, value);
  }
  headers.delete('Referer'); // a browser says by itself where it comes from
  return sendWithAdapter(send, config, { ...config, headers }, restoreCookies);
};
