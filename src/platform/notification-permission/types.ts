export interface NotificationPermissionPlatform {
  hasNotificationPermission: () => Promise<boolean>;
  /** What the customer answers is between them and the system. */
  requestNotificationPermission: () => Promise<void>;
}
