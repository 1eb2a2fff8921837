/** Null while not known yet. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export interface NetworkStatePlatform {
  /** Told of the present state at once and of every change. Returns what removes the listener again. */
  addNetworkListener: (listener: (state: NetworkState) => void) => () => void;
}
