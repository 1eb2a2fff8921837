/*
 * Builds the events, checks the consent for targeting and sends them, turning a failure at any of
 * these steps into a report.
 */
import { isConsentRefused } from '@/analytics/reporting/consentSettings';
import { serializeError } from '../reporting/errorText';
import { notifyAboutError } from '../reporting/notifyAboutError';
import { requestDecision } from './monetateClient';
import { constructMonetateEvents, type MonetateEventMap, type MonetateEventName } from './monetateEvents';

/** Sends events to the personalisation service at once. It never rejects. */
export async function trackMonetateEvent(event: MonetateEventName | MonetateEventMap): Promise<void> {
  try {
    // Built before the consent is awaited, so the cart is that of the moment of the call.
    const events = constructMonetateEvents(event);
    if (!(await isConsentRefused('targeting'))) await requestDecision(events);
  } catch (error) {
    notifyAboutError(`trackMonetateEvent: ${serializeError(error)}`);
  }
}
