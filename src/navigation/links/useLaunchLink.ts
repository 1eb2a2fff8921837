import { useEffect } from 'react';
import { clearLaunchLink, setLaunchLink } from './launchLink';
import { linking } from './linking';

/** For the app's root: sees to it that the shop opens with the right link, each time that it comes from behind a gate. */
export function useLaunchLink(isShopOpen: boolean, isOnline: boolean): void {
  // The shop has opened it by now, with a network. It must not come again.
  useEffect(() => {
    if (isShopOpen && isOnline) setLaunchLink('');
  }, [isShopOpen, isOnline]);
  // What comes while a gate is closed waits for the shop behind it.
  useEffect(
    () => (isShopOpen ? undefined : linking.subscribe((url) => url && setLaunchLink(url))),
    [isShopOpen],
  );
  // A phone may keep the code of an app that was left in memory. The next start has a link of its own.
  useEffect(() => clearLaunchLink, []);
}
