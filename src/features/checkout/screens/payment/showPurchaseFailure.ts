import { trackEvent } from '@/analytics';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { showAlert } from '@/platform/alert';

export const PAYMENT_ERROR_MESSAGE_TYPE = 'Payment Failure-Checkout';

/** Reports and shows why the order can't be placed. */
export function showPurchaseFailure(errorMsg: string, errorCode?: string | number): void {
  trackEvent('complete_Purchase_failure', {
    customLinkName: `Complete purchase failure - ${getCurrentScreen()?.pageType ?? ''}`,
    errorMsg,
    errorCode: errorCode || '-1',
    errorMsgType: PAYMENT_ERROR_MESSAGE_TYPE,
  });
  showAlert('Kestrova', errorMsg);
}
