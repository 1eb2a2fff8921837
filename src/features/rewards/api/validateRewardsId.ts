/*
 * Checks a rewards id, tells analytics how it went, and reduces the result to a problem or
 * undefined. Callers can therefore treat a truthy result as a refusal.
 */
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { checkRewardsId } from './checkRewardsId';

export type RewardsIdProblem = 'unknown' | 'unchecked';

/** What speaks against an id, if anything does. The back end's own words are for analytics alone. */
export async function validateRewardsId(rewardsId: string): Promise<RewardsIdProblem | undefined> {
  const { isValid, errorMessage, isUnchecked } = await checkRewardsId(rewardsId);
  // Read after the check has finished, so the event names the screen current at that moment.
  // Without a screen both names are empty.
  const { pageName = '', name = '' } = getCurrentScreen() ?? {};
  if (isValid) trackEvent('rewardsIdSuccessful', { customLinkName: `${pageName}: Reward Id Successful` });
  else
    trackEvent('rewardsIdFailure', {
      customLinkName: `${pageName}: Reward Id Failure`,
      errorMessage,
      errorMessageType: `${name} - Incorrect Rewards ID Error`,
    });
  if (isValid) return undefined;
  return isUnchecked ? 'unchecked' : 'unknown';
}
