import { addVendorListener } from './events';
import { askVendor, recordVendorCall } from './recorder';

export interface PushConfiguration {
  clientId: string;
  appId: string;
  apiKey: string;
  databaseURL: string;
  storageBucket: string;
  messagingSenderId: string;
  projectId: string;
  vibesAppId: string;
  vibesAppUrl: string;
}

/** Push messaging. */
export const VibesModule = {
  initializeApp: (configuration: PushConfiguration, name: string) =>
    // Leaves out the keys: the collector only needs to know which app has started push messaging.
    recordVendorCall('Vibes', 'initializeApp', { appId: configuration.appId }, name),
  /** The JSON text that came with the notification that started the app, or null. */
  getInitialNotification: () => askVendor<string | null>('Vibes', 'getInitialNotification', [], null),
  /** The same text of a notification opened while the app runs. */
  onPushOpened: (listener: (payload: string) => void) => addVendorListener('pushOpened', listener),
};
