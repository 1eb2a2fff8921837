export interface LinksPlatform {
  /** Opens a web page, a phone number, a map or a store entry outside the app. Rejects when nothing can open it. */
  openUrl: (url: string) => Promise<void>;
  /** Opens the app's page in the system settings. Rejects where there is none, as in a browser. */
  openSettings: () => Promise<void>;
  /** The address that started the app, or null. */
  getInitialUrl: () => Promise<string | null>;
  /** Writes a path into the browser's address bar, whatever was there before. A phone has none. */
  setAddressBar: (path: string) => void;
  /**
   * How long the first screen waits for the link that starts the app, in milliseconds. What comes later opens on top.
   */
  initialUrlTimeout: number;
  /** Told of every address that reaches the running app. Returns what removes the listener again. */
  addUrlListener: (listener: (url: string) => void) => () => void;
}
