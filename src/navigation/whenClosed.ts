import { appNavigationContainerRef } from './navigationRef';
import type { RootRoutes } from './routes';

/** Does it once the screen above the tabs is gone, whichever way the customer has left it, or now if it isn't open. */
export function whenClosed(name: keyof RootRoutes, action: () => void): void {
  const isOpen = () => appNavigationContainerRef.getRootState()?.routes.some((route) => route.name === name);
  if (!isOpen()) {
    action();
    return;
  }
  const stopListening = appNavigationContainerRef.addListener('state', () => {
    if (isOpen()) return;
    stopListening();
    action();
  });
}
