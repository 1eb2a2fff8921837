import type { VendorEventsPlatform } from './types';

/** A page has no SDKs. What one would send arrives as a DOM event "vendor:<event>", with the payload as its detail. */
export const addVendorListener: VendorEventsPlatform['addVendorListener'] = (event, listener) => {
  const listen = (sent: Event) => listener((sent as CustomEvent<string>).detail);
  globalThis.addEventListener(`vendor:${event}`, listen);
  return () => globalThis.removeEventListener(`vendor:${event}`, listen);
};
