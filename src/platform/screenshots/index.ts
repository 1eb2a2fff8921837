import * as ScreenCapture from 'expo-screen-capture';
import type { ScreenshotsPlatform } from './types';

// From Android 14 on. An older phone tells only who may read its pictures, for which nobody is asked.
export const addScreenshotListener: ScreenshotsPlatform['addScreenshotListener'] = (listener) => {
  const subscription = ScreenCapture.addScreenshotListener(listener);
  return () => subscription.remove();
};

export const preventScreenshots: ScreenshotsPlatform['preventScreenshots'] = () => {
  ScreenCapture.preventScreenCaptureAsync().catch(() => {});
  return () => void ScreenCapture.allowScreenCaptureAsync().catch(() => {});
};
