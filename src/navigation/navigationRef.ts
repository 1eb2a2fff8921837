import { createNavigationContainerRef, type NavigationContainerRef } from '@react-navigation/native';
import type { RootRoutes } from './routes';

/** Navigates from code outside screens, once the app has drawn its first one. */
export const appNavigationContainerRef = createNavigationContainerRef<RootRoutes>();

/** Takes the container until it ends, or until a new one is there: Android may have the shop drawn anew before that. */
export function setContainerRef(container: NavigationContainerRef<RootRoutes> | null) {
  appNavigationContainerRef.current = container;
  return () => {
    if (appNavigationContainerRef.current === container) appNavigationContainerRef.current = null;
  };
}
