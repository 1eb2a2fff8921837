import type { Dispatch, RefObject, SetStateAction } from 'react';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { STORAGE_KEYS, TRY_AGAIN_LATER } from '@/core/constants';
import { removeItem } from '@/core/storage/storage';
import { useAppDispatch } from '@/core/store/hooks';
import { removeDefaultVehicle, updatePreferredVehicle } from '@/features/garage/api/vehicleApi';
import { explainFailure } from '@/features/garage/state/explainFailure';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import type { SheetState } from './VehicleSheet';

export interface SheetControls {
  setState: Dispatch<SetStateAction<SheetState>>;
  /** From where the customer set out to change the vehicle, for analytics. */
  interactionLocation: RefObject<string | undefined>;
}

export const forgetInteractionLocation = () => void removeItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION);

/** What the sheet itself can change. Each change keeps the sheet open until it has ended, and then closes it. */
export function useVehicleChanges({ setState, interactionLocation }: SheetControls) {
  const dispatch = useAppDispatch();
  const [runOne] = useOneAtATime();

  const run = (change: () => Promise<void>) =>
    void runOne(async () => {
      setState({ isVisible: true, isBusy: true });
      await change();
      setState({ isVisible: false, isBusy: false });
    });

  const sendChangeVehicleAnalyticsEvent = (isFromList = false) => {
    trackEvent('Change_vehicle', {
      vehicleChangeType: isFromList ? 'Vehicle Details Click' : 'Set as Default',
      vehicleChangeLocation: 'Change Vehicle Modal',
      vehicle_interaction_location: interactionLocation.current ?? null,
    });
    forgetInteractionLocation();
  };

  const onShopWithoutVehicle = () =>
    run(async () => {
      const garage = await removeDefaultVehicle();
      forgetInteractionLocation();
      const { pageName, pageType, siteSection } = getCurrentScreen() ?? {};
      trackEvent('shop_without_vehicle', { pageName, pageType, siteSection });
      if (garage) dispatch(setVehicleState({ ...garage, defaultVehicle: null }));
      else void awaitAlert('Kestrova', TRY_AGAIN_LATER);
    });

  const onVehicleCellPress = (vehicle: GarageVehicle) =>
    run(async () => {
      const garage = await updatePreferredVehicle(vehicle);
      if (!garage) {
        void awaitAlert(
          'Kestrova',
          explainFailure(vehicle, 'Something went wrong while changing your vehicle.'),
        );
        return;
      }
      dispatch(setVehicleState({ ...garage, showVehicleSnack: true }));
      sendChangeVehicleAnalyticsEvent(true);
    });

  return { onShopWithoutVehicle, onVehicleCellPress, sendChangeVehicleAnalyticsEvent };
}
