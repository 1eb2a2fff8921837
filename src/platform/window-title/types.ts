export interface WindowTitlePlatform {
  /** Sets the title of the browser's window. Does nothing on a phone. */
  setWindowTitle: (title: string) => void;
}
