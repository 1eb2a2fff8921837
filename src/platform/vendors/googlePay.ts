import { recordVendorCall } from './recorder';

export const RNGooglePay = {
  initializeGooglePay: () => recordVendorCall('GooglePay', 'initializeGooglePay'),
};
