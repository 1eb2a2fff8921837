import { useState } from 'react';
import { Modal } from 'react-native';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { MenuContentRoot } from '@/components/kv-mobile-components/menu/MenuContentRoot';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { useAppDispatch } from '@/core/store/hooks';
import { showAlert } from '@/platform/alert';
import { announce, keepFocus } from '@/platform/screen-reader';
import { removeVehicle } from '../../api/vehicleApi';
import { chooseVehicle } from '../../state/chooseVehicle';
import type { GarageVehicle } from '../../state/vehicleRecords';
import { setVehicleState } from '../../state/vehiclesSlice';
import { DELETE_VEHICLE, getMenuSettings, SET_AS_DEFAULT, type VehicleMenuContext } from './getMenuSettings';

interface VehicleMenuProps extends VehicleMenuContext {
  /** The customer has no other vehicle. */
  isLastVehicle: boolean;
  navigation?: { push: (route: 'VehicleDetails', params: { vehicle: GarageVehicle }) => void };
  /** Called first. The argument is false for "Cancel". */
  onStartMenuProcessing: (isActionChosen: boolean) => void;
  /** Called when the action has ended, but not after "Cancel". */
  onFinishMenuProcessing: () => void;
  /** Called when the vehicle has become the default one. */
  onSuccess?: () => void;
  /** Called for the phone's back button. */
  onRequestClose: () => void;
}

/** The actions for one vehicle. A chosen action runs to its end even if the menu is unmounted. */
export function VehicleMenu(props: VehicleMenuProps) {
  const { vehicle, isLastVehicle, navigation } = props;
  const { onStartMenuProcessing, onFinishMenuProcessing, onSuccess, onRequestClose } = props;
  const dispatch = useAppDispatch();
  const settings = getMenuSettings(props);
  // Created now, while the focus is still on the button that has opened the menu.
  const [restoreFocus] = useState(keepFocus);

  const remove = async () => {
    const garage = await removeVehicle(vehicle, isLastVehicle);
    onFinishMenuProcessing();
    if (!garage) return void awaitAlert('Kestrova', TRY_AGAIN_LATER);
    dispatch(setVehicleState(garage));
    announce(`${settings.title} deleted`);
    restoreFocus();
  };

  const confirmRemoval = () =>
    showAlert(settings.title, 'Are you sure you want to delete this vehicle?', [
      { text: 'Cancel', onPress: onFinishMenuProcessing },
      { text: 'Delete', style: 'destructive', onPress: () => void remove() },
    ]);

  const runAction = async (index: number | null) => {
    onStartMenuProcessing(index !== settings.cancelIndex);
    if (index === settings.cancelIndex) return;
    if (index === settings.removeIndex) return confirmRemoval();
    const option = index === null ? undefined : settings.menuOptions[index];
    if (option === SET_AS_DEFAULT) {
      if (await chooseVehicle(vehicle)) onSuccess?.();
    } else if (option) navigation?.push('VehicleDetails', { vehicle });
    onFinishMenuProcessing();
  };

  return (
    <Modal transparent visible onRequestClose={onRequestClose}>
      <MenuContentRoot
        menuSettings={settings}
        highlightedOption={DELETE_VEHICLE}
        onMenuItemPress={(index: number | null) => void runAction(index)}
      />
    </Modal>
  );
}
