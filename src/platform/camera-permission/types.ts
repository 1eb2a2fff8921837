export interface CameraPermissionPlatform {
  /** Asks the customer unless they have already decided. Returns false only when they refuse, not when there is no camera. */
  requestCameraAccess: () => Promise<boolean>;
}
