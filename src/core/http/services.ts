import type { AppThunk } from '@/core/store/store';

/** Functions that the HTTP client and the session call. Importing them would be a cycle, as they send requests themselves. */
export interface Services {
  startSession: () => Promise<unknown>;
  renewSession: () => Promise<unknown>;
  verifyMaintenanceBreak: () => Promise<unknown>;
  fetchUserHeaderDetailsData: () => Promise<unknown>;
  endExpiredSession: () => Promise<void>;
  checkSession: () => Promise<void>;
  getCartItems: () => Promise<unknown>;
  refreshCartThunk: (force?: boolean) => AppThunk<Promise<unknown>>;
  fetchSaveForLaterItems: (pageNumber?: number, handleLoading?: boolean) => AppThunk<Promise<unknown>>;
  fetchVehiclesThunk: (showLoading?: boolean) => AppThunk<Promise<unknown>>;
}

let registered: Services | undefined;

export const registerServices = (functions: Services): void => {
  registered = functions;
};

export function services(): Services {
  if (!registered)
    throw new Error('The start-up sequence must call registerServices() before the first request.');
  return registered;
}
