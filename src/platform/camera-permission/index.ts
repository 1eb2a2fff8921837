import { Camera } from 'expo-camera';
import type { CameraPermissionPlatform } from './types';

export const requestCameraAccess: CameraPermissionPlatform['requestCameraAccess'] = async () =>
  (await Camera.requestCameraPermissionsAsync()).granted;
