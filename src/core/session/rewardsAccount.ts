import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { UPDATE_LOYALTY_ACCOUNT_INFO, USER_TYPE } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { roundToCents } from '@/core/formatters';
import { getRequest } from '@/core/http/requests';
import { latestAnswerOnly } from '@/core/latestOnly';
import { dispatch, getState } from '@/core/store/storeAccess';
import { mapNewLoyaltyAccountInfo } from './accountMappers';
import { customerInfoSelector, loyaltyAccountSelector } from './userSlice';
import type { LoyaltyAccountReply } from './wire';

const askForRewards = latestAnswerOnly();

export async function fetchUserRewards(): Promise<void> {
  const request = askForRewards();
  try {
    const reply = await getRequest<LoyaltyAccountReply | ''>(URLBuilderNew.getRewardsUrl());
    // A slow answer may still tell of the balance before an order.
    if (!request.acceptAnswer()) return;
    dispatch({
      type: UPDATE_LOYALTY_ACCOUNT_INFO,
      payload: reply ? mapNewLoyaltyAccountInfo(reply) : null,
    });
  } catch (error) {
    notifyAboutError(error);
  }
}

/** What an order has been paid with is gone at once, and not only once the account is read again. */
export function spendRewards(amount: number): void {
  const balance = loyaltyAccountSelector(getState())?.rewardBalance;
  if (!balance || !amount) return;
  askForRewards().acceptAnswer(); // what is on its way may tell of the time before
  dispatch({
    type: UPDATE_LOYALTY_ACCOUNT_INFO,
    payload: { rewardBalance: roundToCents(balance - amount) },
  });
}

/** After something that gives rewards back, or takes them. */
export function refreshRewards(): void {
  const { userType } = customerInfoSelector(getState());
  if (Number(userType) === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED) void fetchUserRewards();
}
