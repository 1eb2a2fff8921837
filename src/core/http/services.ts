import type { AppThunk } from '@/core/store/store';

/** What the HTTP client and the session call, but can't import: each of these sends requests itself. */
export interface Services {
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

let registered: Services | undefined;

/** Called once by the start-up sequence, before the first request. */
export const registerServices = (given: Services): void => {
  registered = given;
};

export function services(): Services {
  if (!registered)
    throw new Error('The start-up sequence must call registerServices() before the first request.');
  return registered;
}
