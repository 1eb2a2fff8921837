import { YMME_ACES_CONSTANTS } from '../../../state/ymmeRecords';
import type { SectionTitle } from './sections';

export interface YmmeConfiguration {
  /** Whether the customer chooses between cars, motorcycles and the like. */
  showVehicleType: boolean;
  requiredSections: SectionTitle[];
  /** What the customer may leave open. */
  optionalSections: SectionTitle[];
  showSubmodel: boolean;
}

/** While the catalogue moves to its new data, cars and trucks need an engine, and nobody is asked for a sub-model. */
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
