export interface VendorEventsPlatform {
  /** Listens to an event of a vendor's SDK. Returns a function that removes the listener. */
  addVendorListener: (event: string, listener: (payload: string) => void) => () => void;
}
