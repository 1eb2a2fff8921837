import { useEffect } from 'react';
import { addAppStateListener, getAppState } from '@/platform/app-state';
import { TealiumModule } from '@/platform/vendors/tealium';
import { getHumanCookie } from './reporting/humanCookie';

/** Called once, when the app root mounts. */
export const trackLaunch = (): void => TealiumModule.trackLaunch(getHumanCookie());

/** For the app root. Reports when the app goes to the background and when it returns. */
export function useTealiumLifecycleTracking(): void {
  useEffect(() => {
    let isActive = getAppState() === 'active';
    return addAppStateListener((state) => {
      const wasActive = isActive;
      isActive = state === 'active';
      if (isActive && !wasActive) TealiumModule.trackWake(getHumanCookie());
      if (!isActive && wasActive) TealiumModule.trackSleep(getHumanCookie());
    });
  }, []);
}
