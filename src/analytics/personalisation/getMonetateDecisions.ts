import type { Dispatch } from 'redux';
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { serializeError } from '../reporting/errorText';
import { notifyAboutError } from '../reporting/notifyAboutError';
import { type DecisionReply, readActions, readFlags } from './decisionReply';
import { requestDecision } from './monetateClient';
import { MonetateEvents } from './monetateEvents';

/**
 * Loads the feature flags of this device, whatever the customer's consents. It never rejects: without an answer, no
 * flag changes.
 */
export async function getMonetateDecisions(
  dispatch: Dispatch<ReturnType<typeof setMonetateFlagsState>>,
): Promise<void> {
  try {
    const reply = await requestDecision<DecisionReply>([MonetateEvents.decision()]);
    dispatch(setMonetateFlagsState(readFlags(readActions(reply) ?? [])));
  } catch (error) {
    notifyAboutError(`error in getMonetateDecisions: ${serializeError(error)}`);
    // The shop loads its categories only after this.
    dispatch(setMonetateFlagsState({}));
  }
}
