export interface StoreReviewPlatform {
  /** Asks the customer to rate the app. Whether anything shows is up to the system. */
  requestReview: () => Promise<void>;
}
