interface KeyValueStore {
  getString: (key: string) => string | undefined;
  set: (key: string, value: string) => void;
  remove: (key: string) => void;
}

export interface KeyValueStorePlatform {
  /** A store of texts that outlives the app, read and written at once. Each id has keys of its own. */
  createKeyValueStore: (id: string) => KeyValueStore;
}
