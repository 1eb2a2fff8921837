import { isConsentRefused } from '@/analytics/reporting/consentSettings';
import { toFailureText } from '../reporting/failureTexts';
import { notifyAboutError } from '../reporting/notifyAboutError';
import { decide } from './monetateClient';
import { constructMonetateEvents, type MonetateEventMap, type MonetateEventName } from './monetateEvents';

/** Tells the personalisation service at once what the customer does. It never fails. */
export async function trackMonetateEvent(event: MonetateEventName | MonetateEventMap): Promise<void> {
  try {
    const events = constructMonetateEvents(event);
    if (!(await isConsentRefused('targeting'))) await decide(events);
  } catch (error) {
    notifyAboutError(`trackMonetateEvent: ${toFailureText(error)}`);
  }
}
