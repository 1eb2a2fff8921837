import axios from 'axios';
import { httpAdapter } from '../http-transport';

interface Options {
  /** The fields of a form to post. */
  body?: string;
  headers?: Record<string, string>;
}

/** Fetches a page of the app's own origin with the cookies of the cookie manager, as a phone's web view does. */
export async function fetchPage(
  url: string,
  { body, headers }: Options,
  userAgent = '',
  signal: AbortSignal,
) {
  const reply = await axios.request<string>({
    adapter: httpAdapter,
    url,
    method: body === undefined ? 'GET' : 'POST',
    data: body === undefined ? undefined : new URLSearchParams(body),
    headers: { Accept: 'text/html', Cookie: document.cookie, 'User-Agent': userAgent, ...headers },
    responseType: 'text',
    signal,
    validateStatus: () => true,
  });
  // Scripts can't set `HttpOnly` cookies, nor cookies for a whole domain.
  for (const cookie of reply.headers['set-cookie'] ?? [])
    document.cookie = cookie.replace(/;\s*(httponly|domain=[^;]*)/gi, '');
  return {
    text: reply.data,
    url: (reply.request as XMLHttpRequest).responseURL || url,
    isHtml: String(reply.headers['content-type']).includes('html'),
  };
}
