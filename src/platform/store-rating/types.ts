export interface StoreRatingOptions {
  /** The app's ids in the two stores. */
  appleId: string;
  googlePackage: string;
  /** The store to ask on Android, where an app may come from several. */
  androidStore: 'google';
  /** A dialog in the app instead of the store's page. */
  preferInApp: boolean;
  openStorePageOtherwise: boolean;
}

export interface StoreRatingPlatform {
  /** Whether a dialog really comes up is the system's decision, and nobody learns of it. */
  requestStoreRating: (options: StoreRatingOptions) => Promise<void>;
}
