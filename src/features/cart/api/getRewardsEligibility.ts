import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { required } from '@/core/http/required';
import { getRequest } from '@/core/http/requests';
import type { RewardsEligibility } from '../state/cartRecords';
import { readCart } from './cartRequests';

export async function getRewardsEligibility(): Promise<RewardsEligibility | null> {
  try {
    const reply = await readCart(() =>
      getRequest<RewardsEligibility>(URLBuilderNew.getRewardsEligibilityUrl()),
    );
    // The cart screen would crash on a reply without these amounts.
    if (!reply.eligibility) {
      required(reply.additionalAmountToEligible, 'additional amount');
      required(reply.minSpendAmountToEarnCredit, 'least amount');
    }
    return reply;
  } catch (error) {
    notifyAboutError(error);
    return null;
  }
}
