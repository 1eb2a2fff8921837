import { Camera } from 'expo-camera';
import type { CameraPermissionPlatform } from './types';

export const requestCameraPermission: CameraPermissionPlatform['requestCameraPermission'] = async () =>
  (await Camera.requestCameraPermissionsAsync()).granted;
