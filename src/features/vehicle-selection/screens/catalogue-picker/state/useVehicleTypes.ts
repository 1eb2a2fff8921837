import { useQuery } from '@tanstack/react-query';
import { getYmmeAcesVehicleTypes } from '../../../api/catalogueApi';
import { useYmmeAcesFlags } from '../../../state/useYmmeAcesFlags';

/** The kinds of vehicle that the catalogue knows. */
export function useVehicleTypes() {
  const { isAcesHolvik } = useYmmeAcesFlags();
  return useQuery({
    queryKey: ['ymmeAces', 'vehicleTypes', { isAcesHolvik }],
    queryFn: () => getYmmeAcesVehicleTypes({ isHolvik: isAcesHolvik }),
  });
}
