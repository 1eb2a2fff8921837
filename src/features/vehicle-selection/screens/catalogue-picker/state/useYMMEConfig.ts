import { useMemo } from 'react';
import { useYmmeAcesFlags } from '../../../state/useYmmeAcesFlags';
import { getYMMYConfiguration } from './getYMMYConfiguration';
import type { SectionTitle } from './sections';

/** The steps of the picker for a vehicle type. */
export function useYMMEConfig({ vehicleType }: { vehicleType: string }) {
  const { isTransitionPhase, isAcesHolvik: isHolvik } = useYmmeAcesFlags();
  return useMemo(() => {
    const config = getYMMYConfiguration({ isTransitionPhase, isHolvik, vehicleType });
    return {
      config,
      ymmeSections: [...config.requiredSections, ...config.optionalSections],
      isVehicleTypeVisible: config.showVehicleType,
      showSubmodel: config.showSubmodel,
      isSectionOptional: (section: SectionTitle) => config.optionalSections.includes(section),
      isTransitionPhase,
      isHolvik,
    };
  }, [isTransitionPhase, isHolvik, vehicleType]);
}
