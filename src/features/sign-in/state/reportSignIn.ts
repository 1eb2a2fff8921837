/*
 * Reports completed sign-ins and registrations to the app's own analytics and to AppsFlyer.
 * `reportSignIn` sends an event and `reportScreenView` a screen view, and each serves a different
 * kind of sign-in. The AppsFlyer calls are separate functions, so that callers can combine them
 * with either. Nothing here is awaited, so reporting doesn't hold up the sign-in.
 */
import { getCurrentScreen, SCREENS, setCurrentScreen, trackEvent, trackScreen } from '@/analytics';
import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import type { ScreenInfo } from '@/analytics/reporting/screenState';
import type { UserIdentity } from '@/core/session/sessionApi';
import type { LoginRouteParams } from '@/navigation/routes';
import type { StreamlinedStepParams } from './streamlinedRoutes';

const { pageName, pageType, siteSection } = SCREENS.GenericStreamlineScreen;

/** Analytics counts all steps as one page. */
export const signInPage = { pageName, pageType, siteSection };

export function reportAppsFlyerLogin({ profileId, rewardsId }: UserIdentity): void {
  // Without a profile ID no event is sent, even if there is a rewards ID.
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
  reportAppsFlyerLogin(identity);
}

/** Sign-ins on pages of the web site report a screen view instead of an event. */
export function reportScreenView(
  screen: ScreenInfo,
  { analyticsLinkName, loginInteractionMethod }: LoginRouteParams,
  isNewAccount: boolean,
): void {
  // Has to be read before `trackScreen` replaces it.
  const currentScreen = getCurrentScreen();
  // A condition that fails spreads nothing, so its key is absent from the report instead of being
  // `undefined`.
  void trackScreen(screen, {
    eventType: 'successfulLogin',
    linkName: analyticsLinkName,
    customLinkName: analyticsLinkName,
    ...(loginInteractionMethod && { loginInteractionMethod }),
    ...(isNewAccount && { createAccount: 'createAccountConfirmation' }),
  });
  // `trackScreen` also sets the current screen, but the customer already sees another one.
  if (currentScreen) setCurrentScreen(currentScreen);
}

export const reportAppsFlyerRegistration = () =>
  void logAppsFlyerEvent('af_complete_registration', { af_registration_method: 'email' });

export function reportRegistration(params: LoginRouteParams): void {
  const { analyticsLinkName, screenInfoType } = params;
  // Without a link name or a screen, the AppsFlyer registration is skipped as well.
  // `SignUpWebView` passes an empty object when its route has no parameters, and that ends here.
  if (!analyticsLinkName || !screenInfoType) return;
  reportScreenView(screenInfoType, params, true);
  reportAppsFlyerRegistration();
}
