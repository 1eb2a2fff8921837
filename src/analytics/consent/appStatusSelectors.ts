/*
 * Selectors that ask only for the `app` slice, so any state containing it fits.
 */
import type { AppStatus } from '@/core/store/appSlice';

interface Root {
  app: AppStatus;
}
export const oneTrustInitialized = (state: Root) => state.app.oneTrustInitialized;
export const maintenanceBreakSelector = (state: Root) => state.app.isMaintenanceBreak;
