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

const startRewardsRequest = latestAnswerOnly();

export async function fetchUserRewards(): Promise<void> {
  const request = startRewardsRequest();
  try {
    const reply = await getRequest<LoyaltyAccountReply | ''>(URLBuilderNew.getRewardsUrl());
    // A slow answer may have the balance from before an order.
    if (!request.acceptAnswer()) return;
    dispatch({
      type: UPDATE_LOYALTY_ACCOUNT_INFO,
      payload: reply ? mapNewLoyaltyAccountInfo(reply) : null,
    });
  } catch (error) {
    notifyAboutError(error);
  }
}

/** Subtracts the rewards that have paid for an order at once, without waiting for the next read. */
export function deductRewards(amount: number): void {
  const balance = loyaltyAccountSelector(getState())?.rewardBalance;
  if (!balance || !amount) return;
  startRewardsRequest().acceptAnswer(); // makes reads in flight stale: they may have the old balance
  dispatch({
    type: UPDATE_LOYALTY_ACCOUNT_INFO,
    payload: { rewardBalance: roundToCents(balance - amount) },
  });
}

/** Called after an order was placed or cancelled. */
export function refreshRewards(): void {
  const { userType } = customerInfoSelector(getState());
  if (Number(userType) === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED) void fetchUserRewards();
}
