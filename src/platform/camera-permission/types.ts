export interface CameraPermissionPlatform {
  /** Asks the customer, if they haven't decided yet. False only when the camera is refused, not when it can't be had. */
  requestCameraAccess: () => Promise<boolean>;
}
