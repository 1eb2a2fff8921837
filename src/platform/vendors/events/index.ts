import { DeviceEventEmitter } from 'react-native';
import type { VendorEventsPlatform } from './types';

export const addVendorListener: VendorEventsPlatform['addVendorListener'] = (event, listener) => {
  const subscription = DeviceEventEmitter.addListener(event, listener);
  return () => subscription.remove();
};
