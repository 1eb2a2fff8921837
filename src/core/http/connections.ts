import type { AppThunk } from '@/core/store/store';

/** What the HTTP client and the session call, but can't import: each of these sends requests itself. */
export interface Connections {
  startSession: () => Promise<unknown>;
  renewSession: () => Promise<unknown>;
  verifyMaintenanceBreak: () => Promise<unknown>;
  fetchUserHeaderDetailsData: () => Promise<unknown>;
  endLapsedSession: () => Promise<void>;
  checkSession: () => Promise<void>;
  getCartItems: () => Promise<unknown>;
  refreshCartThunk: (force?: boolean) => AppThunk<Promise<unknown>>;
  fetchSaveForLaterItems: (pageNumber?: number, handleLoading?: boolean) => AppThunk<Promise<unknown>>;
  fetchVehiclesThunk: (showLoading?: boolean) => AppThunk<Promise<unknown>>;
}

let connections: Connections | undefined;

/** Called once by the start-up sequence, before the first request. */
export const connect = (given: Connections): void => {
  connections = given;
};

export function connected(): Connections {
  if (!connections) throw new Error('The start-up sequence must call connect() before the first request.');
  return connections;
}
