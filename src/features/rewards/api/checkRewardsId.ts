import { serializeError } from '@/analytics/reporting/errorText';
import { notifyAboutFailure } from '@/analytics/reporting/notifyAboutError';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { REQUEST_FAILED } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { getErrorText, isRejection } from '@/core/http/serviceErrors';

export interface RewardsIdCheck {
  isValid: boolean;
  errorMessage: string;
  /** The check itself failed, so the id may still be valid. */
  isUnchecked?: boolean;
}

const NOT_FOUND = 'Sorry, We were unable to find a Rewards account tied to this rewards ID';

/** Asks the back end whether a rewards account has this id. Never rejects. */
export async function checkRewardsId(rewardsId: string): Promise<RewardsIdCheck> {
  try {
    const reply = await getRequest<{ isIdValid?: boolean; errorMessage?: string }>(
      URLBuilderNew.checkRewardsIdUrl(rewardsId),
    );
    return { isValid: reply.isIdValid === true, errorMessage: reply.errorMessage ?? '' };
  } catch (error) {
    notifyAboutFailure('checkRewardsId', error, { error: serializeError(error) });
    const isUnchecked = !isRejection(error);
    const errorMessage = getErrorText(error, isUnchecked ? REQUEST_FAILED : NOT_FOUND);
    return { isValid: false, errorMessage, isUnchecked };
  }
}

export type RewardsIdProblem = 'unknown' | 'unchecked';

/** Checks an id and reports the result to analytics. Resolves to undefined when the id is valid. */
export async function validateRewardsId(rewardsId: string): Promise<RewardsIdProblem | undefined> {
  const { isValid, errorMessage, isUnchecked } = await checkRewardsId(rewardsId);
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
