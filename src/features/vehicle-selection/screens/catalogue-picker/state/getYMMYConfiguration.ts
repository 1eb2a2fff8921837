import { YMME_ACES_CONSTANTS } from '../../../state/ymmeRecords';
import type { SectionTitle } from './sections';

export interface YmmeConfiguration {
  /** True if the customer can choose a vehicle type, such as motorcycles. */
  showVehicleType: boolean;
  requiredSections: SectionTitle[];
  /** The steps that the customer may skip. */
  optionalSections: SectionTitle[];
  showSubmodel: boolean;
}

/**
 * During the transition to the new catalogue data, cars and trucks need an engine, and the sub-model step is left out.
 */
export function getYMMYConfiguration({
  isTransitionPhase,
  isHolvik,
  vehicleType,
}: {
  isTransitionPhase: boolean;
  isHolvik: boolean;
  vehicleType: string;
}): YmmeConfiguration {
  const needsEngine =
    isTransitionPhase && (isHolvik || vehicleType === YMME_ACES_CONSTANTS.DEFAULT_VEHICLE_TYPE);
  return needsEngine
    ? {
        showVehicleType: !isHolvik,
        requiredSections: ['Year', 'Make', 'Model', 'Engine'],
        optionalSections: [],
        showSubmodel: false,
      }
    : {
        showVehicleType: true,
        requiredSections: ['Year', 'Make', 'Model'],
        optionalSections: ['SubModel', 'Engine'],
        showSubmodel: true,
      };
}
