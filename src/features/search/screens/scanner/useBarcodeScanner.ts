import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { getState } from '@/core/store/storeAccess';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { processBarCodeData } from '@/features/search/state/processBarCodeData';
import type { VehicleMatch } from '@/features/vehicle-selection/api/vinApi';
import type { RootRoutes } from '@/navigation/routes';
import { whenFocused } from '@/navigation/whenFocused';
import { addAppStateListener } from '@/platform/app-state';
import { useAppState } from '@/platform/app-state/useAppState';
import type { ScannedCode } from '@/platform/scanner/types';
import { addScannedVehicle, returnToVehicle } from './addScannedVehicle';
import { watchCodes } from './watchCodes';

export type BarcodeScannerProps = StackScreenProps<RootRoutes, 'BarcodeScannerModal'>;

const CLOSING_MS = 700;
const SNACKBAR_MS = 500;

/** Tells that a scan has led nowhere. What isn't a product may be a VIN or somebody's card, and stays here. */
function trackNullSearch({ symbology, data }: ScannedCode) {
  const { name, pageType, siteSection } = getCurrentScreen() ?? {};
  trackEvent('nullSearch', {
    searchType: 'Scan To Search',
    productBarcode: symbology === 'upca' ? data : undefined,
    customLinkName: `Null Search - ${pageType}`,
    pageName: name,
    pageType,
    siteSection,
  });
}

/** Handles one code after the other, and rests while the customer looks at something else. */
export function useBarcodeScanner({ navigation, route }: BarcodeScannerProps) {
  const { isVinScan = false, currentTab } = route.params ?? {};
  const [isLoading, setIsLoading] = useState(false);
  const [isTorchOn, setIsTorchOn] = useState(false);
  const isActive = useAppState() === 'active';
  const [codes] = useState(watchCodes);
  const isFocused = useIsFocused();
  const isHandling = useRef(false);
  /** The vehicle from before a scan, until the customer has taken the new one. */
  const former = useRef<GarageVehicle | null>(undefined);
  const { showSnackbar } = useOrvexSnackbar();

  const resume = () => {
    codes.resume();
    isHandling.current = false;
    setIsLoading(false);
  };

  const giveVehicleBack = useCallback(() => {
    if (former.current === undefined) return;
    const vehicle = former.current;
    former.current = undefined;
    void returnToVehicle(vehicle);
  }, []);

  useEffect(() => {
    const stopListening = [
      addAppStateListener((state) => {
        if (state === 'active') codes.resume();
        else setIsTorchOn(false);
      }),
      navigation.addListener('blur', () => setIsTorchOn(false)),
      // The list of vehicles has closed without a choice.
      navigation.addListener('focus', () => {
        codes.resume();
        if (!isHandling.current) giveVehicleBack();
      }),
    ];
    return () => {
      stopListening.forEach((stop) => stop());
      giveVehicleBack();
    };
  }, [codes, giveVehicleBack, navigation]);

  function closeBarcodeScanner(match: VehicleMatch) {
    setTimeout(() => {
      // From a VIN scan the customer returns to where they wanted a vehicle.
      whenFocused(navigation, () => (isVinScan ? navigation.popToTop() : navigation.goBack()));
      if (!('vehicleDisplayName' in match)) return;
      const text = getVehicleSnackMessage(match.vehicleDisplayName);
      setTimeout(() => showSnackbar({ text }), SNACKBAR_MS);
    }, CLOSING_MS);
  }

  async function selectVehicle(match: VehicleMatch) {
    isHandling.current = true;
    setIsLoading(true);
    if (await addScannedVehicle(match)) {
      former.current = undefined;
      closeBarcodeScanner(match);
      return;
    }
    giveVehicleBack();
    await awaitAlert('Kestrova', TRY_AGAIN_LATER);
    resume();
  }

  async function handle(code: ScannedCode) {
    const vehicleBefore = getDefaultVehicle(getState());
    const result = await processBarCodeData(code, isVinScan, navigation, currentTab);
    if ('vehicles' in result) {
      former.current = vehicleBefore;
      const [vehicle, ...others] = result.vehicles;
      if (!navigation.isFocused()) giveVehicleBack();
      else if (others.length === 0) await selectVehicle(vehicle!);
      else {
        navigation.navigate('BarcodeScannerBottomSheet', {
          vehicleResults: result.vehicles,
          onPressSelectedVehicle: (chosen) => void selectVehicle(chosen),
        });
        resume();
      }
      return;
    }
    if ('alertTitle' in result && navigation.isFocused()) {
      trackNullSearch(code);
      await awaitAlert(result.alertTitle, result.alertMessage);
    }
    resume();
  }

  return {
    isVinScan,
    isLoading,
    isTorchOn,
    toggleTorch: () => setIsTorchOn((wasOn) => !wasOn),
    /** The camera is off while something else is in front. */
    hasCamera: isFocused && isActive,
    onCode: (code: ScannedCode) => {
      if (isHandling.current || !codes.isNew(code.data)) return;
      isHandling.current = true;
      setIsLoading(true);
      void handle(code);
    },
  };
}
