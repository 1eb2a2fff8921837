/** What a state takes for the sale of a battery. It comes with the other fees of an order, by name. */
export const getBatteryFee = ({ stateAuthFees }: { stateAuthFees?: Record<string, number> | null }): number =>
  stateAuthFees?.['STATE BATTERY SALES FEE'] ?? 0;
