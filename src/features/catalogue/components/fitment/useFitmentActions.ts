import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { ProductFindingMethod } from '@/analytics/payloads/productFinding';
import { STORAGE_KEYS } from '@/core/constants';
import { setItem } from '@/core/storage/storage';
import { useChooseVehicle } from '@/features/garage/components/change-vehicle-sheet/useChooseVehicle';
import type { ProductRoutes } from '@/navigation/routes';
import { getShelfPath } from '../../api/productUrls';

/** The actions of a fitment banner: change the vehicle, or show parts that fit. */
export function useFitmentActions(seoUrl: string, onGoToYmme?: () => unknown) {
  const navigation = useNavigation<StackNavigationProp<ProductRoutes>>();
  const openVehicleSheet = useChooseVehicle();

  const chooseVehicle = async () => {
    await setItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION, 'Check if this fits your vehicle');
    await onGoToYmme?.();
    openVehicleSheet();
  };
  return {
    chooseVehicle: () => void chooseVehicle(),
    showFittingParts: () => {
      if (seoUrl)
        navigation.push('Shelf', {
          seoUrl: getShelfPath(seoUrl),
          productFindingMethod: ProductFindingMethod.ProductFitmentBanner,
        });
    },
  };
}
