import { getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';

/**
 * True if a fitting part may need a certain engine, and the customer's engine is unknown. If it is known, the back end
 * has already checked it.
 */
export const mayDependOnEngine = (applications: readonly string[] = []): boolean =>
  applications.length > 0 && !getDefaultVehicle(getState())?.engine;
