import { PermissionsAndroid, Platform } from 'react-native';
import type { NotificationPermissionPlatform } from './types';

const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;

/** Android 13. Older versions don't ask the customer. */
const FIRST_VERSION_THAT_ASKS = 33;

export const hasNotificationPermission: NotificationPermissionPlatform['hasNotificationPermission'] =
  async () =>
    Number(Platform.Version) < FIRST_VERSION_THAT_ASKS || PermissionsAndroid.check(POST_NOTIFICATIONS);

export const requestNotificationPermission: NotificationPermissionPlatform['requestNotificationPermission'] =
  async () => {
    await PermissionsAndroid.request(POST_NOTIFICATIONS);
  };
