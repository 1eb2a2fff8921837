export interface VendorEventsPlatform {
  /** Listens to an event that a vendor's SDK sends by itself. Returns what removes the listener again. */
  addVendorListener: (event: string, listener: (payload: string) => void) => () => void;
}
