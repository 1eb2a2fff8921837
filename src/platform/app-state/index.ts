import { AppState, type AppStateStatus as SystemState } from 'react-native';
import type { AppStatePlatform, AppStateStatus } from './types';

/** The system also knows states of its own, such as "unknown" before its first answer. */
const toStatus = (state: SystemState): AppStateStatus =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const getAppState: AppStatePlatform['getAppState'] = () => toStatus(AppState.currentState);

export const addAppStateListener: AppStatePlatform['addAppStateListener'] = (listener) => {
  const subscription = AppState.addEventListener('change', (state) => listener(toStatus(state)));
  return () => subscription.remove();
};
