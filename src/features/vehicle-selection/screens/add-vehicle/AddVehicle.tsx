/*
 * Offers up to four ways to add a vehicle in a bottom sheet. Each row has a handler that records
 * an analytics event and then opens its screen. Two settings from the store shape the sheet: one
 * chooses which make and model picker opens, the other whether there is a row for license plates.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { withCameraPermission } from '@/components/kv-mobile-components/utilities/camera';
import { addVehicleByLicensePlateEnabled } from '@/core/configuration/globalConfig';
import { getACESEndpointsEnabled } from '@/core/configuration/monetateFlags';
import { useAppSelector } from '@/core/store/hooks';
import { VehicleIcon } from '@/features/garage/components/vehicle-card/VehicleIcon';
import type { RootRoutes } from '@/navigation/routes';
import { ADD_VEHICLE_OPTIONS, AddVehicleOption } from './AddVehicleOption';

/** The ways to add a vehicle. This sheet stays open below the screen that the customer chooses. */
export function AddVehicle({ navigation }: StackScreenProps<RootRoutes, 'AddVehicleBottomSheet'>) {
  // Decides only where `goToYmme` leads. The row looks the same either way.
  const hasCatalogue = useAppSelector(getACESEndpointsEnabled);
  // Without it the row isn't rendered, so nothing else in the sheet can call `goToLicensePlate`.
  const hasLicensePlates = useAppSelector(addVehicleByLicensePlateEnabled);
  // Follows rotation and resizing, so the sheet's limit of 70 % stays right: a window 800 high
  // allows 560.
  const { height } = useWindowDimensions();

  const goToYmme = () => {
    // Read before navigating, while the current screen is still the one that the customer comes
    // from. `??` turns null into undefined for the param, which only the `YMMEModal` branch passes
    // on.
    const analyticsScreen = getCurrentScreen() ?? undefined;
    trackEvent('Make & Model Interaction');
    // `YMMEModal` has screens of its own, so the call also names the first one and its params.
    // `ymmeNavigation` starts empty because nothing is chosen yet.
    if (hasCatalogue) navigation.navigate('YMMEAcesModal');
    else
      navigation.navigate('YMMEModal', {
        screen: 'YMMEYear',
        params: { ymmeSection: 'Year', analyticsScreen, ymmeNavigationSection: { ymmeNavigation: {} } },
      });
  };
  const goToVinType = () => {
    trackEvent('Manual Vin Interaction');
    navigation.navigate('AddVinManuallyModal');
  };
  // The event is sent before `withCameraPermission` is called, so it counts presses and not opened
  // scanners. The scanner opens only when that helper runs the callback.
  const goToVinScan = () => {
    trackEvent('Vin Interaction');
    withCameraPermission(() => navigation.navigate('BarcodeScannerModal', { isVinScan: true }));
  };
  const goToLicensePlate = () => {
    trackEvent('License Plate Interaction');
    navigation.navigate('LicensePlateLookupModal');
  };

  // With `flexGrow: 0` the sheet is as high as its content needs. Past `maxHeight` the content
  // scrolls.
  return (
    <SheetScrollView style={[styles.panel, { maxHeight: height * 0.7 }]} spaceBelow={24}>
      <View style={styles.header}>
        <VehicleIcon iconSize={23} style={styles.vehicle} />
        <View style={styles.titles}>
          <Title role="heading" style={styles.title}>
            Add Vehicle
          </Title>
          <Caption>Please select an option below</Caption>
        </View>
      </View>
      <View style={styles.options}>
        <AddVehicleOption type={ADD_VEHICLE_OPTIONS.YMME} onPress={goToYmme} />
        <AddVehicleOption type={ADD_VEHICLE_OPTIONS.TYPEVIN} onPress={goToVinType} />
        <AddVehicleOption type={ADD_VEHICLE_OPTIONS.SCANVIN} onPress={goToVinScan} />
        {hasLicensePlates && (
          <AddVehicleOption type={ADD_VEHICLE_OPTIONS.LICENSEPLATE} onPress={goToLicensePlate} />
        )}
      </View>
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    width: '100%',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingBottom: 16 },
  vehicle: { width: 42, height: 42, borderRadius: 21 },
  titles: { flex: 1, marginLeft: 12 },
  title: { fontSize: 19 },
  options: { gap: 8, paddingHorizontal: 16 },
});
