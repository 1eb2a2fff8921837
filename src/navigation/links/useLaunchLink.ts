import { useEffect } from 'react';
import { forgetLaunchLink, setLaunchLink } from './launchLink';
import { linking } from './linking';

/** For the app's root: sees to it that the shop opens with the right link. */
export function useLaunchLink(isShopOpen: boolean): void {
  // What is opened while a gate is closed waits for the shop behind it.
  useEffect(() => (isShopOpen ? undefined : linking.subscribe(setLaunchLink)), [isShopOpen]);
  // A phone may keep the code of an app that was left in memory. The next start has a link of its own.
  useEffect(() => forgetLaunchLink, []);
}
