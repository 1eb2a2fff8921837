import { trackEvent } from '@/analytics/reporting/trackEvent';
import { withCameraPermission } from '@/components/kv-mobile-components/utilities/camera';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { PickerNavigation } from '../../state/useFinishPicking';

/** Closes the picker, and with it the picker's own navigation, before the scanner opens. */
export function scanVinInstead(navigation: PickerNavigation) {
  trackEvent('scan_vin_button_click');
  navigation.navigate('Tab');
  withCameraPermission(() => appNavigationContainerRef.navigate('BarcodeScannerModal', { isVinScan: true }));
}
