export interface Position {
  /** In decimal degrees. */
  latitude: number;
  longitude: number;
}

export interface GeolocationPlatform {
  /** Whether the app may know where the customer is. Doesn't ask them. */
  hasPermission: () => Promise<boolean>;
  /** Asks the customer, unless they have answered before. */
  requestPermission: () => Promise<boolean>;
  /**
   * Where the customer is. Rejects when that can't be found out within 15 seconds, or when the phone's location is off and
   * stays so.
   */
  findPosition: () => Promise<Position>;
}
