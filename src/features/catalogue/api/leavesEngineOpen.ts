import { getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';

/**
 * Whether a part that is said to fit may do so with another engine only. To whoever has named theirs, its applications are
 * no more than a description.
 */
export const leavesEngineOpen = (applications: readonly string[] = []): boolean =>
  applications.length > 0 && !getDefaultVehicle(getState())?.engine;
