import { addVendorListener } from './events';
import { askVendor } from './recorder';

/** Bot protection: provides headers for every request, and checks rejected ones. */
export const PerimeterXModule = {
  /** The current headers, as the JSON text of a map. */
  getHTTPHeaders: () => askVendor('PerimeterX', 'getHTTPHeaders', [], '{}'),
  /** "solved" when the customer has passed the challenge. */
  handleResponse: (body: string, status: number, address: string) =>
    askVendor('PerimeterX', 'handleResponse', [body, status, address], 'failed'),
  /** New headers, as the JSON text of a map. */
  onNewHeaders: (listener: (headers: string) => void) => addVendorListener('PxNewHeaders', listener),
};
