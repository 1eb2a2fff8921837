import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { isAces } from '@/core/configuration/isAces';
import { STORAGE_KEYS } from '@/core/constants';
import { useStates } from '@/core/session/useStates';
import { getItem, removeItem } from '@/core/storage/storage';
import type { RootRoutes } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { getAcesVehiclesByLicensePlate, getVehiclesByLicensePlate } from '../../api/licensePlateApi';
import type { VehicleMatch } from '../../api/vinApi';
import { saveFoundVehicle } from '../../state/saveFoundVehicle';
import { useFoundVehicles } from '../../state/useFoundVehicles';
import { SAVE_FAILED } from '../../state/ymmeReports';

export type LicensePlateLookupProps = StackScreenProps<RootRoutes, 'LicensePlateLookupModal'>;

export const NO_VEHICLES_FOUND = 'Sorry, we cannot find your vehicle, please enter a new number.';
const LOOKUP_FAILED = 'There was a problem finding your vehicle. Please try again later';

const trackFailure = (errorMsg: string) =>
  trackEvent('add_vehicle_failure', {
    vehicleAddType: 'License Plate',
    errorMsgType: 'License Plate – Failure',
    errorMsg,
    CustomLinkName: 'License Plate – Failure',
  });

const findVehicles = (plate: string, state: string): Promise<VehicleMatch[] | null> =>
  isAces() ? getAcesVehiclesByLicensePlate(plate, state) : getVehiclesByLicensePlate(plate, state);

export function useLicensePlateLookup({ navigation }: LicensePlateLookupProps) {
  const states = useStates(true, showAlert);
  const [licensePlate, setLicensePlate] = useState('');
  const [stateIndex, setStateIndex] = useState(-1);
  const [errorMessage, setErrorMessage] = useState('');
  const [search, isSearching] = useOneAtATime();
  const state = states?.[stateIndex]?.value ?? '';

  async function save(match: VehicleMatch) {
    const location = await getItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION);
    const savedVehicle = await saveFoundVehicle(match, {
      vehicleAddType: 'License Plate',
      vehicle_interaction_location: location ?? null,
      licensePlateState: state,
      licensePlateNumber: licensePlate,
    });
    void removeItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION);
    return savedVehicle;
  }

  const { matches, handleMatches, addVehicle, isAdding } = useFoundVehicles(navigation, {
    save,
    shownName: 'vehicleName',
    onFailure: () => {
      trackFailure(SAVE_FAILED);
      showAlert('Kestrova', SAVE_FAILED);
    },
  });

  /** `isAnswered` is false after a failure. Then it isn't known whether the vehicle exists. */
  function showNotFound(plate: string, isAnswered: boolean) {
    trackFailure(NO_VEHICLES_FOUND);
    if (isAnswered) return setErrorMessage(NO_VEHICLES_FOUND);
    notifyAboutError(LOOKUP_FAILED, { licensePlate: plate, state: stateIndex });
    if (navigation.isFocused()) showAlert('Kestrova', LOOKUP_FAILED);
  }

  const searchVehicle = () =>
    search(async () => {
      Keyboard.dismiss();
      setErrorMessage('');
      const plate = licensePlate.replace(/[^a-zA-Z0-9]/g, '');
      const matches = await findVehicles(plate, state);
      return matches?.length ? handleMatches(matches) : showNotFound(plate, !!matches);
    });

  return {
    states,
    licensePlate,
    setLicensePlate,
    stateIndex,
    setStateIndex,
    isBusy: isSearching || isAdding,
    errorMessage,
    matches,
    addVehicle,
    searchVehicle,
  };
}
