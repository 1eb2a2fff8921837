/*
 * Asks the back end whether a rewards id belongs to an account and turns the outcome, a failed
 * request included, into the same two fields, so that callers need no error handling of their own.
 */
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { toFailureText } from '@/analytics/reporting/toFailureText';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { getErrorText } from '@/core/http/serviceErrors';

export interface RewardsIdCheck {
  isValid: boolean;
  errorMessage: string;
}

/** Whether there is a rewards account of this id. Never fails. */
export async function checkRewardsId(rewardsId: string): Promise<RewardsIdCheck> {
  try {
    const reply = await getRequest<{ isIdValid?: boolean; errorMessage?: string }>(
      URLBuilderNew.checkRewardsIdUrl(rewardsId),
    );
    // A reply without isIdValid counts as invalid, and a missing message becomes an empty string.
    return { isValid: reply.isIdValid === true, errorMessage: reply.errorMessage ?? '' };
  } catch (error) {
    notifyAboutError(`checkRewardsId error: ${toFailureText(error)}`);
    const errorMessage = getErrorText(
      error,
      'Sorry, We were unable to find a Rewards account tied to this rewards ID',
    );
    return { isValid: false, errorMessage };
  }
}
