import { toFailureText } from '@/analytics/reporting/failureTexts';
import { notifyAboutFailure } from '@/analytics/reporting/notifyAboutError';
import { REQUEST_FAILED } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { getRequest } from '@/core/http/requests';
import { getErrorText, isRejection } from '@/core/http/serviceErrors';

export interface RewardsIdCheck {
  isValid: boolean;
  errorMessage: string;
  /** Nobody has looked: the question failed. */
  isUnchecked?: boolean;
}

const NOT_FOUND = 'Sorry, We were unable to find a Rewards account tied to this rewards ID';

/** Whether there is a rewards account of this id. Never fails. */
export async function checkRewardsId(rewardsId: string): Promise<RewardsIdCheck> {
  try {
    const reply = await getRequest<{ isIdValid?: boolean; errorMessage?: string }>(
      URLBuilderNew.checkRewardsIdUrl(rewardsId),
    );
    return { isValid: reply.isIdValid === true, errorMessage: reply.errorMessage ?? '' };
  } catch (error) {
    notifyAboutFailure('checkRewardsId', error, { error: toFailureText(error) });
    const isUnchecked = !isRejection(error);
    const errorMessage = getErrorText(error, isUnchecked ? REQUEST_FAILED : NOT_FOUND);
    return { isValid: false, errorMessage, isUnchecked };
  }
}
