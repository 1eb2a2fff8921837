export interface NotificationPermissionPlatform {
  hasNotificationPermission: () => Promise<boolean>;
  /** Resolves whatever the customer answers. */
  requestNotificationPermission: () => Promise<void>;
}
