export interface UserAgentPlatform {
  /** The agent that a web view names by itself. Empty where it does so anyway. */
  getWebViewUserAgent: () => Promise<string>;
}
