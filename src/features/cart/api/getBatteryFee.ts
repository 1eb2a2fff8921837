/** Some states charge a fee for a battery. The back end lists it by name among the other fees of an order. */
export const getBatteryFee = ({ stateAuthFees }: { stateAuthFees?: Record<string, number> | null }): number =>
  stateAuthFees?.['STATE BATTERY SALES FEE'] ?? 0;
