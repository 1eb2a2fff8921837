import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';
import type { SplashPlatform } from './types';

export const keepSplash: SplashPlatform['keepSplash'] = () => {
  // Fails when the screen has gone already, and then there is nothing to keep.
  SplashScreen.preventAutoHideAsync().catch(() => {});
};

export const useRenderedEffect: SplashPlatform['useRenderedEffect'] = useEffect;

export const afterSplash: SplashPlatform['afterSplash'] = async () => {};

export const hideSplash: SplashPlatform['hideSplash'] = ({ fade = false } = {}) => {
  SplashScreen.setOptions({ fade, duration: fade ? 250 : 0 });
  SplashScreen.hide();
};
