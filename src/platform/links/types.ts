export interface LinksPlatform {
  /** Opens a web page, a phone number, a map or a store entry outside the app. Rejects when nothing can open it. */
  openUrl: (url: string) => Promise<void>;
  /** Opens the app's page in the system settings. Rejects where there is none, as in a browser. */
  openSettings: () => Promise<void>;
  /** The address that started the app, or null. */
  getInitialUrl: () => Promise<string | null>;
  /** Shows a path in the browser's address bar. Does nothing on a phone. */
  setAddressBar: (path: string) => void;
  /** How long the first screen waits for the URL that started the app, in milliseconds. A later one opens on top. */
  initialUrlTimeout: number;
  /** Called with every URL that reaches the running app. Returns a function that removes the listener. */
  addUrlListener: (listener: (url: string) => void) => () => void;
}
