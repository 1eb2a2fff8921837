import axios, { AxiosHeaders, type AxiosResponse } from 'axios';
import { sendWithAdapter } from './sendWithAdapter';
import type { HttpTransportPlatform } from './types';

const send = axios.getAdapter(['xhr', 'http']);

/** Headers that a page may not set. */
const forbiddenHeaders = ['Cookie', 'User-Agent'];

/** A page may not read `Set-Cookie` either. */
const restoreCookies = (headers: AxiosResponse['headers']) => {
  const cookies: string | undefined = headers['x-app-set-cookie'];
  if (!cookies) return;
  headers['set-cookie'] = JSON.parse(decodeURIComponent(cookies));
  delete headers['x-app-set-cookie'];
};

/**
 * Sends the forbidden headers under other names. So the browser build needs a proxy in front of the shop's
 * server that renames `X-App-Cookie` to `Cookie` and so on, and `Set-Cookie` to `X-App-Set-Cookie`, as the
 * local back end does. On plain static hosting, nobody stays signed in.
 */
export const httpAdapter: HttpTransportPlatform['httpAdapter'] = (config) => {
  const headers = new AxiosHeaders(config.headers);
  for (const name of forbiddenHeaders) {
    const value = headers.get(name);
    headers.delete(name);
    if (value) headers.set(`X-App-${name}`, value);
  }
  headers.delete('Referer'); // the browser sets this one itself
  return sendWithAdapter(send, config, { ...config, headers }, restoreCookies);
};
