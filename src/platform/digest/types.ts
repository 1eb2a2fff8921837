export interface DigestPlatform {
  /** SHA-256 as hexadecimal digits, to compare secrets without storing them. Rejects on a page without https. */
  digest: (text: string) => Promise<string>;
}
