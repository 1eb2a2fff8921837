import { createNavigationContainerRef, type NavigationContainerRef } from '@react-navigation/native';
import type { RootRoutes } from './routes';

/** For navigation outside of components. It works after the first screen was rendered. */
export const appNavigationContainerRef = createNavigationContainerRef<RootRoutes>();

/** Android may mount a new container before the old one is gone, so the old one's cleanup must not clear the new one. */
export function setContainerRef(container: NavigationContainerRef<RootRoutes> | null) {
  appNavigationContainerRef.current = container;
  return () => {
    if (appNavigationContainerRef.current === container) appNavigationContainerRef.current = null;
  };
}
