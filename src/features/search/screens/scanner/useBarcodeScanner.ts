import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useLayoutEffect, useState } from 'react';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import type { RootRoutes } from '@/navigation/routes';
import { useAppState } from '@/platform/app-state/useAppState';
import type { ScannedCode } from '@/platform/scanner/types';
import { processBarCodeData } from '../../state/processBarCodeData';
import { useScannedVehicles } from './useScannedVehicles';
import { createCodeFilter } from './createCodeFilter';

export type BarcodeScannerProps = StackScreenProps<RootRoutes, 'BarcodeScannerModal'>;

/**
 * Tracks a scan without a result. Only product barcodes are sent, because other codes may be a VIN or a personal card.
 */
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

/** Handles one code at a time, and pauses while another screen is in front. */
export function useBarcodeScanner({ navigation, route }: BarcodeScannerProps) {
  const { isVinScan = false, currentTab } = route.params ?? {};
  const [codes] = useState(createCodeFilter);
  const [runOne, isLoading] = useOneAtATime();
  const handleVehicles = useScannedVehicles({ navigation, route }, runOne);

  const isFocused = useIsFocused();
  const isActive = useAppState() === 'active';
  const hasCamera = isFocused && isActive;
  const isReading = hasCamera && !isLoading;
  // In a layout effect, to be ready before the camera reports the same code again.
  useLayoutEffect(() => {
    if (isReading) codes.resume();
  }, [codes, isReading]);

  const [isTorchOn, setIsTorchOn] = useState(false);
  if (isTorchOn && !hasCamera) setIsTorchOn(false);

  async function handle(code: ScannedCode) {
    codes.markHandled(code.data);
    const vehicle = getDefaultVehicle(getState());
    const result = await processBarCodeData(code, isVinScan, navigation, currentTab);
    if ('vehicles' in result) await handleVehicles(result.vehicles, vehicle);
    else if ('alertTitle' in result && navigation.isFocused()) {
      trackNullSearch(code);
      await awaitAlert(result.alertTitle, result.alertMessage);
    }
  }

  return {
    isVinScan,
    isLoading,
    isTorchOn,
    toggleTorch: () => setIsTorchOn((wasOn) => !wasOn),
    /** The camera is off while another screen or app is in front. */
    hasCamera,
    onCode: (code: ScannedCode) => {
      if (codes.isNew(code.data)) void runOne(() => handle(code));
    },
  };
}
