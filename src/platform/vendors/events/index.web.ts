import type { VendorEventsPlatform } from './types';

/** A page has no vendor SDKs. Their events arrive as DOM events named "vendor:<event>", with the payload as `detail`. */
export const addVendorListener: VendorEventsPlatform['addVendorListener'] = (event, listener) => {
  const listen = (event: Event) => listener((event as CustomEvent<string>).detail);
  globalThis.addEventListener(`vendor:${event}`, listen);
  return () => globalThis.removeEventListener(`vendor:${event}`, listen);
};
