import { setAnalyticsError } from '@/analytics/reporting/screenState';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';

const MESSAGE = 'Something went wrong. Please try again later';

/** The next screen that is reported carries the error. */
export function showErrorAlert(): void {
  setAnalyticsError(MESSAGE);
  void awaitAlert('Kestrova', MESSAGE);
}
