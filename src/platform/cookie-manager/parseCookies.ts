import type { ManagedCookie } from './types';

/** Reads what a page sends along: "a=1; b=2". Older servers put quotes around an address. */
export function parseCookies(text: string): Record<string, ManagedCookie> {
  const cookies: Record<string, ManagedCookie> = {};
  for (const pair of text.split('; ').filter((one) => one.includes('='))) {
    const [name = '', ...value] = pair.split('=');
    cookies[name] = { name, value: value.join('=').replace(/^"(.*)"$/, '$1') };
  }
  return cookies;
}
