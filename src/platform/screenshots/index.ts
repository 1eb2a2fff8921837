import * as ScreenCapture from 'expo-screen-capture';
import type { ScreenshotsPlatform } from './types';

// Works from Android 14 on. Older versions would need the permission to read photos, which the app doesn't ask for.
export const addScreenshotListener: ScreenshotsPlatform['addScreenshotListener'] = (listener) => {
  const subscription = ScreenCapture.addScreenshotListener(listener);
  return () => subscription.remove();
};

let lastKey = 0;

export const preventScreenshots: ScreenshotsPlatform['preventScreenshots'] = () => {
  // Each call has its own key, as one protected screen may cover another.
  const key = String(++lastKey);
  ScreenCapture.preventScreenCaptureAsync(key).catch(() => {});
  return () => void ScreenCapture.allowScreenCaptureAsync(key).catch(() => {});
};
