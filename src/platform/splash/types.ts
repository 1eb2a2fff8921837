export interface SplashPlatform {
  /** Called before the first render: the splash screen stays until `hideSplash`. */
  keepSplash: () => void;
  hideSplash: (options?: { fade?: boolean }) => void;
}
