export interface SecureStorePlatform {
  /** Null when there is no value. */
  getSecureItem: (service: string, key: string) => Promise<string | null>;
  setSecureItem: (service: string, key: string, value: string) => Promise<void>;
  deleteSecureItem: (service: string, key: string) => Promise<void>;
}
