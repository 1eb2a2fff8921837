import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootRoutes } from './routes';

/** Navigates from code outside screens, once the app has drawn its first one. */
export const appNavigationContainerRef = createNavigationContainerRef<RootRoutes>();
