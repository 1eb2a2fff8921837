export interface UserAgentPlatform {
  /** The agent that a web view names by itself. */
  getWebViewUserAgent: () => Promise<string>;
}
