import type { NotificationPermissionPlatform } from './types';

export const hasNotificationPermission: NotificationPermissionPlatform['hasNotificationPermission'] =
  async () => {
    // Loaded when it is needed: the library starts listening for notifications as soon as it is there.
    const { getPermissionsAsync } = await import('expo-notifications');
    return (await getPermissionsAsync()).granted;
  };

export const requestNotificationPermission: NotificationPermissionPlatform['requestNotificationPermission'] =
  async () => {
    const { requestPermissionsAsync } = await import('expo-notifications');
    await requestPermissionsAsync();
  };
