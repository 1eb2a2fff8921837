import type { NotificationPermissionPlatform } from './types';

export const hasNotificationPermission: NotificationPermissionPlatform['hasNotificationPermission'] =
  async () => globalThis.Notification?.permission === 'granted';

export const requestNotificationPermission: NotificationPermissionPlatform['requestNotificationPermission'] =
  async () => {
    await globalThis.Notification?.requestPermission();
  };
