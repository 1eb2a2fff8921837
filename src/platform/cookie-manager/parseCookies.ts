import type { ManagedCookie } from './types';

/** Parses a `Cookie` header such as "a=1; b=2". Some older servers put quotes around a value. */
export function parseCookies(text: string): Record<string, ManagedCookie> {
  const cookies: Record<string, ManagedCookie> = {};
  for (const pair of text.split('; ').filter((part) => part.includes('='))) {
    const [name = '', ...value] = pair.split('=');
    cookies[name] = { name, value: value.join('=').replace(/^"(.*)"$/, '$1') };
  }
  return cookies;
}
