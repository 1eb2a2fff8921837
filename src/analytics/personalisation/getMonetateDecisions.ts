import type { Dispatch } from 'redux';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { setMonetateFlagsState, type MonetateFlags } from '@/core/configuration/monetateFlags';
import { Monetate } from './monetateClient';

/** Start-up waits for the decision behind an overlay, so a service that hangs must not hold it for longer. */
const PATIENCE_MS = 8000;

const giveUp = () =>
  new Promise<never>((_, reject) => {
    setTimeout(reject, PATIENCE_MS, { message: 'no answer in time' });
  });

const ID_CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-';
const createId = () =>
  Array.from({ length: 21 }, () => ID_CHARACTERS[Math.floor(Math.random() * ID_CHARACTERS.length)]).join('');

const createDecisionEvent = () => ({
  eventType: 'monetate:decision:DecisionRequest',
  requestId: createId(),
  includeReporting: false,
});

interface DecisionReply {
  data: { responses?: { actions?: { json?: MonetateFlags }[] }[] };
}

/** The flags of all actions; a later action wins. */
function readFlags({ data: { responses } }: DecisionReply): MonetateFlags {
  if (!responses) return {};
  const [first] = responses;
  if (!first) throw new Error('The decision holds no response.');
  return Object.assign({}, ...(first.actions ?? []).map(({ json }) => json));
}

/** Asks which features this device gets. It never fails: without an answer, no flag changes. */
export async function getMonetateDecisions(
  dispatch: Dispatch<ReturnType<typeof setMonetateFlagsState>>,
): Promise<void> {
  try {
    const decision = Monetate.post<DecisionReply>('/decide/kestrova2', { events: [createDecisionEvent()] });
    const { data } = await Promise.race([decision, giveUp()]);
    dispatch(setMonetateFlagsState(readFlags(data)));
  } catch (error) {
    notifyAboutError(`error in getMonetateDecisions: ${JSON.stringify(error)}`);
    // The shop waits for a decision before it asks for its categories.
    dispatch(setMonetateFlagsState({}));
  }
}
