import { recordVendorCall } from './recorder';

export const KeyboardModule = {
  init: () => recordVendorCall('KeyboardModule', 'init'),
};
