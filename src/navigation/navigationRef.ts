import { createNavigationContainerRef, type NavigationContainerRef } from '@react-navigation/native';
import type { RootRoutes } from './routes';

/** Navigates from code outside screens, once the app has drawn its first one. */
export const appNavigationContainerRef = createNavigationContainerRef<RootRoutes>();

/**
 * Takes the container. Where the customer changes the size of texts, Android has the shop drawn anew, and only then throws
 * the former drawing away, which must not take the new one's container along.
 */
export function holdContainer(container: NavigationContainerRef<RootRoutes> | null) {
  appNavigationContainerRef.current = container;
  return () => {
    if (appNavigationContainerRef.current === container) appNavigationContainerRef.current = null;
  };
}
