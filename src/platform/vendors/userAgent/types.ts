export interface UserAgentPlatform {
  /** The web view's own user agent. Empty where the web view adds it by itself. */
  getWebViewUserAgent: () => Promise<string>;
}
