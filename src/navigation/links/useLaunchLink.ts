import { useEffect } from 'react';
import { clearLaunchLink, setLaunchLink } from './launchLink';
import { linking } from './linking';

/** Keeps the link that the shop opens with, at the start and after a full screen such as "maintenance" has replaced it. */
export function useLaunchLink(isShopOpen: boolean, isOnline: boolean): void {
  // The shop has opened the link by now, so it must not open it again.
  useEffect(() => {
    if (isShopOpen && isOnline) setLaunchLink('');
  }, [isShopOpen, isOnline]);
  // A link that comes while the shop is replaced opens later.
  useEffect(
    () => (isShopOpen ? undefined : linking.subscribe((url) => url && setLaunchLink(url))),
    [isShopOpen],
  );
  // The JavaScript may stay in memory after the app was closed. The next start has its own link.
  useEffect(() => clearLaunchLink, []);
}
