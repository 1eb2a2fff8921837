export interface NotificationPermissionPlatform {
  hasNotificationPermission: () => Promise<boolean>;
}
