import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';
import type { SplashPlatform } from './types';

export const keepSplash: SplashPlatform['keepSplash'] = () => {
  // Fails only when the splash screen is already gone.
  SplashScreen.preventAutoHideAsync().catch(() => {});
};

export const useRenderedEffect: SplashPlatform['useRenderedEffect'] = useEffect;

export const afterSplash: SplashPlatform['afterSplash'] = async () => {};

export const hideSplash: SplashPlatform['hideSplash'] = ({ fade = false } = {}) => {
  SplashScreen.setOptions({ fade, duration: fade ? 250 : 0 });
  SplashScreen.hide();
};
