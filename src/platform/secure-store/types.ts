export interface SecureStorePlatform {
  /** Null when the key holds nothing. */
  getSecureItem: (service: string, key: string) => Promise<string | null>;
  setSecureItem: (service: string, key: string, value: string) => Promise<void>;
  deleteSecureItem: (service: string, key: string) => Promise<void>;
}
