import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { demand } from '@/core/http/demand';
import { getRequest } from '@/core/http/requests';
import type { RewardsEligibility } from '../state/cartRecords';
import { readCart } from './cartTurns';

export async function getRewardsEligibility(): Promise<RewardsEligibility | null> {
  try {
    const reply = await readCart(() =>
      getRequest<RewardsEligibility>(URLBuilderNew.getRewardsEligibilityUrl()),
    );
    // Kept, a reply without its amounts would close the cart at each visit.
    if (!reply.eligibility) {
      demand(reply.additionalAmountToEligible, 'additional amount');
      demand(reply.minSpendAmountToEarnCredit, 'least amount');
    }
    return reply;
  } catch (error) {
    notifyAboutError(error);
    return null;
  }
}
