export interface Position {
  /** In decimal degrees. */
  latitude: number;
  longitude: number;
}

export interface GeolocationPlatform {
  /** Whether location access is granted. Doesn't ask the customer. */
  hasPermission: () => Promise<boolean>;
  /** Asks the customer unless they have already answered. */
  requestPermission: () => Promise<boolean>;
  /**
   * Rejects when there is no position within 15 seconds, or when the phone's location is off and the customer
   * leaves it off.
   */
  findPosition: () => Promise<Position>;
}
