export type AppStateStatus = 'active' | 'background' | 'inactive';

export interface AppStatePlatform {
  getAppState: () => AppStateStatus;
  /** Told of every change. Returns what removes the listener again. */
  addAppStateListener: (listener: (state: AppStateStatus) => void) => () => void;
}
