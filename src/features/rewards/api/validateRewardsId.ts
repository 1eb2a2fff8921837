import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { checkRewardsId } from '@/features/checkout/api/checkRewardsId';

/** Whether the back end knows the id. What it says against it is for analytics alone. */
export async function validateRewardsId(rewardsId: string): Promise<boolean> {
  const { isValid, errorMessage } = await checkRewardsId(rewardsId);
  const { pageName = '', name = '' } = getCurrentScreen() ?? {};
  if (isValid) trackEvent('rewardsIdSuccessful', { customLinkName: `${pageName}: Reward Id Successful` });
  else
    trackEvent('rewardsIdFailure', {
      customLinkName: `${pageName}: Reward Id Failure`,
      errorMessage,
      errorMessageType: `${name} - Incorrect Rewards ID Error`,
    });
  return isValid;
}
