import { trackEvent } from '@/analytics/reporting/trackEvent';
import { SCREENS } from '@/analytics/screens/screens';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

const screenInfoType = SCREENS.HomeScreen;
const entrance = {
  inApp: {
    analyticsLinkName: 'Streamline SignIn SignUp Home Screen',
    screenInfoType,
    loginInteractionMethod: 'Home Screen',
  },
  webView: { analyticsLinkName: 'SignIn SignUp Home Screen', screenInfoType },
  signIn: { analyticsLinkName: 'SignIn Home Screen', screenInfoType },
  signUp: { analyticsLinkName: 'Create Account Home Screen', screenInfoType },
};

/** The ways from Home into an account. */
export const useHomeSignIn = () =>
  useSignInChoice(entrance, (click) => trackEvent('Home Screen Clicks', { Home_Screen_Clicks: click }));
