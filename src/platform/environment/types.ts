/** The settings that differ between builds: addresses, names and keys. None of them is a secret. */
export interface BuildEnvironment {
  /** "PROD" in production; "STAGE", "QA5" or "DEV" elsewhere. */
  env: string;
  /** The web origin: the retailer's web site and back ends. */
  kvUrl: string;
  /** The web site's pages with terms, frequent questions and contacts. */
  publicSiteUrl: string;
  /** The host of the retailer's own services, which may also be on its subdomains. Includes the port, if any. */
  webDomain: string;
  /** A part of the staging host's name. Only that host gets the access cookie. */
  stagingHostLabel: string;
  stagingAccessCookie?: { name: string; value: string };
  /** The vehicle catalogue. */
  acesApiUrl: string;
  /** The payment processor's card tokenisation. */
  litleUrl: string;
  payPalUrl: string;
  personalisationUrl: string;
  captchaUrl: string;
  captchaSiteKey: string;
  /** The reviews service. Ends with "/". */
  BVBaseUrl: string;
  BVAPIKey: string;
  /** Identifies the retailer to the reviews service when a customer votes. */
  BVDisplayCode: string;
  /** The server with the 360-degree pictures of products, below "/360/en/US". */
  imageHostUrl: string;
  /** Content that the retailer's editors write for the app: home page, banners. */
  contentUrl: string;
  contentApiKey: string;
  contentDeliveryToken: string;
  /** The address autocomplete service. */
  addressLookupUrl: string;
  addressLookupKey: string;
  /** The platform of the weekly ad, which serves "/slplatform.js". */
  weeklyAdUrl: string;
  /** A public map service, which finds a place below "/maps/search/". */
  mapsUrl: string;
  xRequestedBy: string;
  userAgent: string;
  /** Receives the calls to vendor SDKs that this build doesn't include. When empty, no calls are sent. */
  collectorUrl: string;
}

export interface EnvironmentPlatform {
  buildEnvironment: BuildEnvironment;
}

declare global {
  /** Set by /environment.js before the app's scripts run, and by tests. */
  var __ENVIRONMENT__: BuildEnvironment | undefined;
}
