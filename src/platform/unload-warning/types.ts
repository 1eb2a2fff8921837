export interface UnloadWarningPlatform {
  /** While `active` is true, a browser asks before it reloads or closes the page. A phone has no such way out. */
  useUnloadWarning: (active: boolean) => void;
}
