interface KeyValueStore {
  getString: (key: string) => string | undefined;
  set: (key: string, value: string) => void;
  remove: (key: string) => void;
}

export interface KeyValueStorePlatform {
  /** A synchronous store of strings that keeps them when the app ends. Each id has its own keys. */
  createKeyValueStore: (id: string) => KeyValueStore;
}
