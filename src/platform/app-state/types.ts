export type AppStateStatus = 'active' | 'background' | 'inactive';

export interface AppStatePlatform {
  getAppState: () => AppStateStatus;
  /** Returns a function that removes the listener. */
  addAppStateListener: (listener: (state: AppStateStatus) => void) => () => void;
}
