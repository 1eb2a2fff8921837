import { PermissionsAndroid, Platform } from 'react-native';
import type { NotificationPermissionPlatform } from './types';

const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;

/** Nobody has to be asked before Android 13. */
const FIRST_TO_ASK = 33;

export const hasNotificationPermission: NotificationPermissionPlatform['hasNotificationPermission'] =
  async () => Number(Platform.Version) < FIRST_TO_ASK || PermissionsAndroid.check(POST_NOTIFICATIONS);

export const requestNotificationPermission: NotificationPermissionPlatform['requestNotificationPermission'] =
  async () => {
    await PermissionsAndroid.request(POST_NOTIFICATIONS);
  };
