export interface ManagedCookie {
  name: string;
  value: string;
  domain?: string;
  path?: string;
  version?: string;
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
}

/** The cookies of web views, which are not those that the app sends itself. */
export interface CookieManagerPlatform {
  getManagedCookies: (url: string) => Promise<Record<string, ManagedCookie>>;
  setManagedCookie: (url: string, cookie: ManagedCookie) => Promise<void>;
  clearManagedCookies: () => Promise<void>;
  /** On a phone also all else that web pages have kept there. */
  clearWebData: () => Promise<void>;
}
