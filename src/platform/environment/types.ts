/** What differs from build to build: addresses, names and keys. Nothing in here is a secret of the retailer's. */
export interface BuildEnvironment {
  /** "PROD" in production; "STAGE", "QA5" or "DEV" elsewhere. */
  env: string;
  /** The web origin: the retailer's web site and back ends. */
  kvUrl: string;
  /** Where the web site's pages of terms, questions and contacts are. */
  publicSiteUrl: string;
  /** The host (with its port, if any) under which, and under whose subdomains, the retailer's own services live. */
  webDomain: string;
  /** A label of the staging host's name, and the access cookie that only this host gets. */
  stagingHostLabel: string;
  stagingAccessCookie?: { name: string; value: string };
  /** The vehicle catalogue. */
  acesApiUrl: string;
  /** Card tokenisation, at the payment processor's. */
  litleUrl: string;
  payPalUrl: string;
  personalisationUrl: string;
  captchaUrl: string;
  captchaSiteKey: string;
  /** The reviews service. Ends with "/". */
  BVBaseUrl: string;
  BVAPIKey: string;
  /** Names the retailer to the reviews service when a customer votes. */
  BVDisplayCode: string;
  /** Where the 360-degree pictures of products are, below "/360/en/US". */
  imageHostUrl: string;
  /** What the retailer's editors write for the app: home page, banners. */
  contentUrl: string;
  contentApiKey: string;
  contentDeliveryToken: string;
  /** Completes an address while it is typed. */
  addressLookupUrl: string;
  addressLookupKey: string;
  /** The weekly ad's platform, which has "/slplatform.js". */
  weeklyAdUrl: string;
  /** The public maps, which find a place below "/maps/search/". */
  mapsUrl: string;
  xRequestedBy: string;
  userAgent: string;
  /** Where calls to vendor SDKs that this build doesn't hold are posted. Empty: nowhere. */
  collectorUrl: string;
}

export interface EnvironmentPlatform {
  buildEnvironment: BuildEnvironment;
}

declare global {
  /** Set by /environment.js before the app's scripts run, and by tests. */
  var __ENVIRONMENT__: BuildEnvironment | undefined;
}
