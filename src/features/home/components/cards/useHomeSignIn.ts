/*
 * Connects the shared sign-in choice to Home, by giving it the analytics names for each way to
 * sign in or register and by reporting its clicks as "Home Screen Clicks" events.
 */
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { SCREENS } from '@/analytics/screens/screens';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

const entryPoint = {
  screenInfoType: SCREENS.HomeScreen,
  inApp: {
    analyticsLinkName: 'Streamline SignIn SignUp Home Screen',
    loginInteractionMethod: 'Home Screen',
  },
  webView: { analyticsLinkName: 'SignIn SignUp Home Screen' },
  signIn: { analyticsLinkName: 'SignIn Home Screen' },
  signUp: { analyticsLinkName: 'Create Account Home Screen' },
};

export const useHomeSignIn = () =>
  useSignInChoice(entryPoint, (click) => trackEvent('Home Screen Clicks', { Home_Screen_Clicks: click }));
