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

/** The cookies of web views. The app's own requests use separate ones. */
export interface CookieManagerPlatform {
  getManagedCookies: (url: string) => Promise<Record<string, ManagedCookie>>;
  setManagedCookie: (url: string, cookie: ManagedCookie) => Promise<void>;
  clearManagedCookies: () => Promise<void>;
  /** On a phone, also clears the other data that web pages have stored. */
  clearWebData: () => Promise<void>;
}
