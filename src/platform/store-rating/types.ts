export interface StoreRatingOptions {
  /** The app's ids in the two stores. */
  appleId: string;
  googlePackage: string;
  /** The store to use on Android, which has several. */
  androidStore: 'google';
  /** A dialog in the app instead of the store's page. */
  preferInApp: boolean;
  openStorePageOtherwise: boolean;
}

export interface StoreRatingPlatform {
  /** The system decides whether to show the dialog, and doesn't tell the app. */
  requestStoreRating: (options: StoreRatingOptions) => Promise<void>;
}
