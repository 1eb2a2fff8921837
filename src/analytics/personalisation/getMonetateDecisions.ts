import type { Dispatch } from 'redux';
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { toFailureText } from '../reporting/failureTexts';
import { notifyAboutError } from '../reporting/notifyAboutError';
import { type DecisionReply, readActions, readFlags } from './decisionReply';
import { decide } from './monetateClient';
import { MonetateEvents } from './monetateEvents';

/**
 * Asks which features this device gets, whatever the customer's consents. It never fails: without an answer, no flag
 * changes.
 */
export async function getMonetateDecisions(
  dispatch: Dispatch<ReturnType<typeof setMonetateFlagsState>>,
): Promise<void> {
  try {
    const reply = await decide<DecisionReply>([MonetateEvents.decision()]);
    dispatch(setMonetateFlagsState(readFlags(readActions(reply) ?? [])));
  } catch (error) {
    notifyAboutError(`error in getMonetateDecisions: ${toFailureText(error)}`);
    // The shop waits for a decision before it asks for its categories.
    dispatch(setMonetateFlagsState({}));
  }
}
