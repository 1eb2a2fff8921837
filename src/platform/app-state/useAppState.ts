import { useSyncExternalStore } from 'react';
import { addAppStateListener, getAppState } from '.';

/**
 * `useSyncExternalStore` also catches a change between render and subscription, such as when the camera's
 * permission dialog closes.
 */
export const useAppState = () => useSyncExternalStore(addAppStateListener, getAppState);
