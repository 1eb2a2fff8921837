import { trackEvent } from '@/analytics/reporting/trackEvent';
import { withCameraPermission } from '@/components/kv-mobile-components/utilities/camera';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { PickerNavigation } from '../../state/useFinishPicking';

/**
 * The picker closes before the scanner opens, and its navigation object stops working. So the scanner is opened with
 * the app's own one.
 */
export function scanVinInstead(navigation: PickerNavigation) {
  trackEvent('scan_vin_button_click');
  navigation.navigate('Tab');
  withCameraPermission(() => appNavigationContainerRef.navigate('BarcodeScannerModal', { isVinScan: true }));
}
