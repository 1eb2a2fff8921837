import type { CameraPermissionPlatform } from './types';

/** A page can ask only by opening the camera. */
export const requestCameraAccess: CameraPermissionPlatform['requestCameraAccess'] = async () => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
    return true;
  } catch (error) {
    return (error as Error).name !== 'NotAllowedError';
  }
};
