import { useSyncExternalStore } from 'react';
import { addAppStateListener, getAppState } from '.';

/** Misses no change, though a phone tells of one while a screen is still being drawn: its question for the camera has just closed. */
export const useAppState = () => useSyncExternalStore(addAppStateListener, getAppState);
