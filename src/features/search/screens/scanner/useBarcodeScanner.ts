import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { noteVehicle } from '@/features/vehicle-selection/state/noteVehicle';
import type { RootRoutes } from '@/navigation/routes';
import { addAppStateListener } from '@/platform/app-state';
import { useAppState } from '@/platform/app-state/useAppState';
import type { ScannedCode } from '@/platform/scanner/types';
import { processBarCodeData } from '../../state/processBarCodeData';
import { useScannedVehicles } from './useScannedVehicles';
import { watchCodes } from './watchCodes';

export type BarcodeScannerProps = StackScreenProps<RootRoutes, 'BarcodeScannerModal'>;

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

  const rest = () => {
    isHandling.current = true;
    setIsLoading(true);
  };
  const resume = () => {
    codes.resume();
    isHandling.current = false;
    setIsLoading(false);
  };

  const offerVehicles = useScannedVehicles({ navigation, route }, { rest, resume });

  useEffect(() => {
    const stopListening = [
      addAppStateListener((state) => {
        if (state === 'active') codes.resume();
        else setIsTorchOn(false);
      }),
      navigation.addListener('blur', () => setIsTorchOn(false)),
      navigation.addListener('focus', () => codes.resume()),
    ];
    return () => stopListening.forEach((stop) => stop());
  }, [codes, navigation]);

  async function handle(code: ScannedCode) {
    const giveFormerBack = noteVehicle();
    const result = await processBarCodeData(code, isVinScan, navigation, currentTab);
    if ('vehicles' in result) return offerVehicles(result.vehicles, giveFormerBack);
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
      rest();
      void handle(code);
    },
  };
}
