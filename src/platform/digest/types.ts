export interface DigestPlatform {
  /** SHA-256, as hexadecimal digits: stands for a secret where only sameness matters. Rejects on a page without https. */
  digest: (text: string) => Promise<string>;
}
