/*
 * Puts the change-vehicle sheet together: a backdrop, the bottom sheet with the garage, and the
 * menu of one vehicle as a sibling after the sheet. Whether the sheet is visible or busy is held
 * by the parent, which passes in isBusy and setState; this component and useVehicleChanges both
 * write to that state. Presses in the list and on the current vehicle go to useVehicleChanges,
 * while the menu reports its progress through its own callbacks. The backdrop, the close button
 * and the back button share one close function.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { Dimensions, Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { sheetSettings } from '@/components/kv-mobile-components/bottom-sheet/sheetSettings';
import { useSheetState } from '@/components/kv-mobile-components/bottom-sheet/useSheetState';
import { useLayer } from '@/components/kv-mobile-components/elements/layers';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';
import { useIsOnTop } from '@/components/kv-mobile-components/bottom-sheet/useIsOnTop';
import { openGarage } from '@/navigation/openGarage';
import { useBackListener } from '@/platform/back/useBackListener';
import { getVehiclesState } from '../../state/vehiclesSlice';
import { GarageContent, GarageReader } from '../GarageContent';
import { NoVehicleSelected } from '../no-vehicle/NoVehicleSelected';
import { useAddVehicle } from '../useAddVehicle';
import { VehicleList } from '../vehicle-list/VehicleList';
import { useMenuVehicle } from '../vehicle-menu/useMenuVehicle';
import { VehicleMenu } from '../vehicle-menu/VehicleMenu';
import type { ChangeVehicleSheet } from './ChangeVehicleSheetContext';
import { CurrentVehicle } from './CurrentVehicle';
import { SheetHandle } from './SheetHandle';
import { forgetInteractionLocation, type SheetControls, useVehicleChanges } from './useVehicleChanges';

export interface SheetState {
  isVisible: boolean;
  /** While a change runs, the sheet neither opens nor closes. */
  isBusy: boolean;
}

export interface VehicleSheetProps extends SheetControls, Pick<ChangeVehicleSheet, 'toggleVehicleSheet'> {
  isBusy: boolean;
}

/**
 * Part of the window's height that the sheet takes: 560 of 800, for example.
 */
const SHARE_OF_WINDOW = 0.7;

export function VehicleSheet(props: VehicleSheetProps) {
  const { isBusy, setState, toggleVehicleSheet } = props;
  // The initializer function runs on the first render only, so the height stays the same while the
  // sheet is mounted, even if the window changes its size.
  const [height] = useState(() => SHARE_OF_WINDOW * Dimensions.get('window').height);
  // The list sets just an id, and the menu below is rendered for as long as the hook gives back a
  // vehicle.
  const [menuVehicle, setMenuVehicleId] = useMenuVehicle();
  const isSignedIn = useAppSelector(isUserLoggedSelector);
  const { defaultVehicle, vehicles } = useAppSelector(getVehiclesState);
  const { onShopWithoutVehicle, onVehicleCellPress, sendChangeVehicleAnalyticsEvent } =
    useVehicleChanges(props);

  const addVehicle = useAddVehicle(toggleVehicleSheet);

  // Forgets the stored interaction location before asking the sheet to close, so that a location
  // from this visit isn't left in storage when the customer leaves without a change. Neither step
  // is awaited.
  const close = () => {
    forgetInteractionLocation();
    void toggleVehicleSheet(false);
  };
  const { sheetProps } = useSheetState({
    opensAtOnce: true,
    // The updater form keeps isBusy as it is; a plain object here would have to supply a value for
    // it.
    onClose: () => setState((current) => ({ ...current, isVisible: false })),
  });
  // Registers the same close function with the layers, so closing from there also forgets the
  // interaction location.
  useLayer(close);
  // The back button first closes what is open above the sheet, such as a form.
  useBackListener(close, useIsOnTop());

  // Asks the sheet to close first and then opens the garage, without waiting for the closing to
  // end.
  const onManageVehiclePress = () => {
    close();
    openGarage();
  };

  return (
    <>
      <Pressable style={styles.backdrop} onPress={close} tabIndex={-1} aria-hidden />
      <BottomSheet {...sheetSettings} {...sheetProps} snapPoints={[height]} handleComponent={null}>
        <View style={styles.fill}>
          <SheetHandle onClose={close} />
          <BottomSheetScrollView contentContainerStyle={styles.content}>
            <GarageReader />
            <GarageContent empty={<NoVehicleSelected toggleVehicleBottomSheet={toggleVehicleSheet} />}>
              <CurrentVehicle
                onShopWithoutVehicle={onShopWithoutVehicle}
                onManageVehiclePress={onManageVehiclePress}
                onAddVehicle={() => void addVehicle()}
              />
              <VehicleList
                vehicles={vehicles}
                onCellPress={onVehicleCellPress}
                onMenuPress={({ vehicleId }) => setMenuVehicleId(vehicleId)}
                toggleVehicleBottomSheet={toggleVehicleSheet}
              />
            </GarageContent>
          </BottomSheetScrollView>
          <Loading isLoading={isBusy} style={styles.busy} />
        </View>
      </BottomSheet>
      {menuVehicle && (
        <VehicleMenu
          vehicle={menuVehicle}
          isLastVehicle={vehicles.length === 0}
          isDefaultVehicle={defaultVehicle?.vehicleId === menuVehicle.vehicleId}
          isLoggedIn={isSignedIn}
          vehicleChangeSheetMode
          onStartMenuProcessing={(isActionChosen) => {
            setMenuVehicleId('');
            // The sheet stays visible while the menu works, but counts as busy only if an action
            // was chosen. onFinishMenuProcessing later clears both flags, which hides the sheet.
            setState({ isVisible: true, isBusy: isActionChosen });
          }}
          onRequestClose={() => setMenuVehicleId('')}
          onFinishMenuProcessing={() => setState({ isVisible: false, isBusy: false })}
          onSuccess={sendChangeVehicleAnalyticsEvent}
        />
      )}
    </>
  );
}

/**
 * The corner radius of 20 for the loading view is the same as that of the bar in SheetHandle, so
 * change the two together.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.darkBlack, opacity: 0.1 },
  busy: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  content: { flexGrow: 1, backgroundColor: colors.gray1 },
});
