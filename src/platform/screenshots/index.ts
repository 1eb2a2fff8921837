import * as ScreenCapture from 'expo-screen-capture';
import type { ScreenshotsPlatform } from './types';

// From Android 14 on. An older phone tells only who may read its pictures, for which nobody is asked.
export const addScreenshotListener: ScreenshotsPlatform['addScreenshotListener'] = (listener) => {
  const subscription = ScreenCapture.addScreenshotListener(listener);
  return () => subscription.remove();
};

let secrets = 0;

export const preventScreenshots: ScreenshotsPlatform['preventScreenshots'] = () => {
  // Each has a key of its own: one screen may cover another.
  const key = String(++secrets);
  ScreenCapture.preventScreenCaptureAsync(key).catch(() => {});
  return () => void ScreenCapture.allowScreenCaptureAsync(key).catch(() => {});
};
