import type { PushConfiguration } from '@/platform/vendors/vibes';

/** The app's accounts for push messages. These ids aren't secret: they only identify the app. */
const shared = {
  clientId: '482093175526-kestrovashop.apps.messaging.example',
  apiKey: 'Kestrova-Messaging-Key-0000000000000001',
  databaseURL: '',
  storageBucket: 'kestrova-shop.storage.example',
  messagingSenderId: '482093175526',
  projectId: 'kestrova-shop',
  vibesAppUrl: 'https://push.example/mobile_apps',
};

export const productionPush: PushConfiguration = {
  ...shared,
  appId: '1:482093175526:android:5b0c7e21d94f6a38',
  vibesAppId: '7d1f0c52-6a0e-4f3b-9c84-2be5a1d7f630',
};

export const testPush: PushConfiguration = {
  ...shared,
  appId: '1:482093175526:android:e83a16f2b7045dc9',
  vibesAppId: 'c2a94e18-35bd-47f6-8e02-91d60b7a4f5c',
};
