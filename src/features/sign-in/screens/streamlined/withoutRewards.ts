import type { CreateAccountParams } from '../../state/streamlinedRoutes';

/** No rewards account is chosen then, or another one is about to be. */
export const withoutRewards = (params: CreateAccountParams): CreateAccountParams => ({
  ...params,
  rewardsID: undefined,
  rewardsLinkingId: undefined,
  rewardsSource: undefined,
});
