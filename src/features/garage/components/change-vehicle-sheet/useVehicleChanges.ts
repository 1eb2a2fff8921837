/*
 * Runs the changes a customer can make in the sheet and reports them to analytics. A change goes
 * through run, which marks the sheet busy, waits for the store action and then hides the sheet by
 * way of the parent's setState. The vehicle menu doesn't use run: it gets only the analytics
 * function and sets the sheet's state itself.
 */
import type { Dispatch, RefObject, SetStateAction } from 'react';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { STORAGE_KEYS } from '@/core/constants';
import { removeItem } from '@/core/storage/storage';
import { chooseVehicle, shopWithoutVehicle } from '../../state/chooseVehicle';
import type { GarageVehicle } from '../../state/vehicleRecords';
import type { SheetState } from './VehicleSheet';

export interface SheetControls {
  setState: Dispatch<SetStateAction<SheetState>>;
  /** The link or button that opened the sheet, for analytics. */
  interactionLocation: RefObject<string | undefined>;
}

export const forgetInteractionLocation = () => void removeItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION);

/** The changes made in the sheet. Each one keeps the sheet open until it has ended, and then closes it. */
export function useVehicleChanges({ setState, interactionLocation }: SheetControls) {
  const [runOne] = useOneAtATime();

  const run = (change: () => Promise<void>) =>
    void runOne(async () => {
      // Set before the change starts, so that the loading state covers the whole wait.
      setState({ isVisible: true, isBusy: true });
      await change();
      setState({ isVisible: false, isBusy: false });
    });

  // The list passes true. A call without an argument is reported as 'Set as Default'.
  const sendChangeVehicleAnalyticsEvent = (isFromList = false) => {
    trackEvent('Change_vehicle', {
      vehicleChangeType: isFromList ? 'Vehicle Details Click' : 'Set as Default',
      vehicleChangeLocation: 'Change Vehicle Modal',
      vehicle_interaction_location: interactionLocation.current ?? null,
    });
    // The event takes its location from the ref, so the stored copy can go once the event has been
    // sent.
    forgetInteractionLocation();
  };

  const onShopWithoutVehicle = () =>
    run(async () => {
      await shopWithoutVehicle();
      forgetInteractionLocation();
      // Without a current screen the three fields are undefined, and the event is still sent.
      const { pageName, pageType, siteSection } = getCurrentScreen() ?? {};
      trackEvent('shop_without_vehicle', { pageName, pageType, siteSection });
    });

  const onVehicleCellPress = (vehicle: GarageVehicle) =>
    run(async () => {
      // The event is sent only if chooseVehicle gives a truthy result. The sheet closes either
      // way, because run does that after this function ends.
      if (await chooseVehicle(vehicle, 'Something went wrong while changing your vehicle.'))
        sendChangeVehicleAnalyticsEvent(true);
    });

  return { onShopWithoutVehicle, onVehicleCellPress, sendChangeVehicleAnalyticsEvent };
}
