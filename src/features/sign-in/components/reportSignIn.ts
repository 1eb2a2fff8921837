import { SCREENS, trackEvent } from '@/analytics';
import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import type { UserIdentity } from '@/core/session/sessionApi';
import type { StreamlinedStepParams } from '../state/streamlinedRoutes';

const { pageName, pageType, siteSection } = SCREENS.GenericStreamlineScreen;

/** All steps report themselves as one page. */
export const signInPage = { pageName, pageType, siteSection };

export function reportIdentity({ profileId, rewardsId }: UserIdentity): void {
  if (profileId)
    void logAppsFlyerEvent('af_successful_login', { af_ATG_profile_id: profileId, af_rewardsid: rewardsId });
}

export function reportSignIn(
  customLinkName: 'Login:Password' | 'Login: OTP',
  { loginInteractionMethod, loginMethod }: Partial<StreamlinedStepParams>,
  identity: UserIdentity,
): void {
  trackEvent(
    'successfulLogin',
    { customLinkName, loginInteractionMethod, loginMethod, ...signInPage },
    false,
  );
  reportIdentity(identity);
}
