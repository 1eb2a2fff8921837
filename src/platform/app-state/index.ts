/*
 * Reduces React Native's app states to three, both for a single read and for listeners.
 */
import { AppState, type AppStateStatus as SystemState } from 'react-native';
import type { AppStatePlatform, AppStateStatus } from './types';

/** React Native reports further states, such as "unknown" at the start. */
const toStatus = (state: SystemState): AppStateStatus =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const getAppState: AppStatePlatform['getAppState'] = () => toStatus(AppState.currentState);

/**
 * The listener hears only of later changes, so a caller that needs the present state also reads
 * `getAppState`.
 */
export const addAppStateListener: AppStatePlatform['addAppStateListener'] = (listener) => {
  const subscription = AppState.addEventListener('change', (state) => listener(toStatus(state)));
  return () => subscription.remove();
};
