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
export function useHomeSignIn() {
  const choice = useSignInChoice(entrance);
  const report = (click: 'Sign In' | 'Sign Up', open: () => void) => () => {
    trackEvent('Home Screen Clicks', { Home_Screen_Clicks: click });
    open();
  };
  return {
    isStreamlined: choice.isStreamlined,
    signInOrCreate: report('Sign In', choice.signInOrCreate),
    signIn: report('Sign In', choice.signIn),
    signUp: report('Sign Up', choice.signUp),
  };
}
