export interface WindowTitlePlatform {
  /** Names the browser's window. A phone has none. */
  setWindowTitle: (title: string) => void;
}
