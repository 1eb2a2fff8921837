/*
 * Holds the handlers and the short-lived state of the vehicle screen. A choice in the list goes
 * through `chooseVehicle`, which stores the new garage; the menu reports its success through a
 * callback. Both paths end in `showNewDefault`, which scrolls up and tracks the change. Processing
 * that the menu starts has to be finished through its other callback, or the screen stays busy.
 */
import { type RefObject, useState } from 'react';
import type { ScrollView } from 'react-native';
import type { AnalyticsEvents } from '@/analytics/events/analyticsEvents';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { useAppSelector } from '@/core/store/hooks';
import type { InnerScreenProps, VehicleRoutes } from '@/navigation/routes';
import { useMenuVehicle } from '../../components/vehicle-menu/useMenuVehicle';
import { chooseVehicle } from '../../state/chooseVehicle';
import { toVehicleParams } from '../../state/garageRoutes';
import type { GarageVehicle } from '../../state/vehicleRecords';
import { getDefaultVehicle } from '../../state/vehiclesSlice';

/** The data of "Change_vehicle" for a change in the garage, made in the list or in a vehicle's menu. */
export const prepareSetDefaultVehicleData = (isFromList: boolean): AnalyticsEvents['Change_vehicle'] => ({
  vehicleChangeType: isFromList ? 'Vehicle Details Click' : 'Set as Default',
  vehicleChangeLocation: 'Vehicle Tab',
});

export type VehicleNavigation = InnerScreenProps<VehicleRoutes, 'Vehicle'>['navigation'];

export function useVehicleScreen(navigation: VehicleNavigation, scroller: RefObject<ScrollView | null>) {
  const vehicle = useAppSelector(getDefaultVehicle);
  const [runOne] = useOneAtATime();
  const [isProcessing, setIsProcessing] = useState(false);
  const [menuVehicle, setMenuVehicleId] = useMenuVehicle();

  // The default vehicle is at the top of the screen, so a customer who chose from further down
  // gets to see the result.
  const showNewDefault = (isFromList: boolean) => {
    scroller.current?.scrollTo({ y: 0, animated: true });
    trackEvent('Change_vehicle', prepareSetDefaultVehicleData(isFromList));
  };

  // The mileage is a string, so "0" counts as entered and opens the service history directly. Only
  // an empty mileage takes the detour through the details form.
  const onServiceHistoryPress = () => {
    if (!vehicle) return;
    // The service form starts with the current mileage, so the customer enters that first.
    if (!vehicle.maintenance.currentMileage)
      return navigation.push('VehicleDetails', { vehicle, nextRoute: 'ServiceHistory' });
    navigation.push('ServiceHistory', toVehicleParams(vehicle));
  };

  return {
    isProcessing,
    menuVehicle,
    openMenu: ({ vehicleId }: GarageVehicle) => setMenuVehicleId(vehicleId),
    onCellPress: (chosen: GarageVehicle) =>
      void runOne(async () => {
        // After a failure, `chooseVehicle` has already shown an alert, so nothing is scrolled or
        // tracked.
        if (await chooseVehicle(chosen)) showNewDefault(true);
      }),
    onAddVehicleDetails: () => vehicle && navigation.navigate('VehicleDetails', { vehicle }),
    onServiceHistoryPress,
    onRepairHelpPress: () => vehicle && navigation.push('RepairHelp', { vehicle }),
    menuCallbacks: {
      // The menu closes in either case. The screen becomes busy only if an action was chosen.
      onStartMenuProcessing: (isActionChosen: boolean) => {
        setMenuVehicleId('');
        setIsProcessing(isActionChosen);
      },
      onFinishMenuProcessing: () => setIsProcessing(false),
      onRequestClose: () => setMenuVehicleId(''),
      onSuccess: () => showNewDefault(false),
    },
  };
}
