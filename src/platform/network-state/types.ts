/** Null while not known yet. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export interface NetworkStatePlatform {
  /** Calls the listener at once and on every change. Returns a function that removes it. */
  addNetworkListener: (listener: (state: NetworkState) => void) => () => void;
}
