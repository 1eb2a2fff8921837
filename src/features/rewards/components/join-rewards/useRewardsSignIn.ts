import { SCREENS } from '@/analytics/screens/screens';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';
import { useCloseWhen } from '@/navigation/useCloseWhen';

/** `numberOfScreensToGoBack` closes all screens above the cart, so that the customer is back there after signing in. */
const entryPoints = {
  sheet: {
    numberOfScreensToGoBack: 2,
    inApp: {
      analyticsLinkName: 'Streamline SignIn SignUp Cart Screen',
      loginInteractionMethod: 'Cart Screen',
    },
    webView: { analyticsLinkName: 'Streamline SignIn SignUpAccount Screen' },
  },
  benefits: {
    numberOfScreensToGoBack: 3,
    inApp: {
      analyticsLinkName: 'Streamline SignIn SignUp Rewards Benefit Screen',
      loginInteractionMethod: 'rewardsBenefits',
    },
    webView: {
      analyticsLinkName: 'Streamline SignIn SignUp Rewards Benefit Screen',
      loginInteractionMethod: 'rewardsBenefits',
    },
  },
};

/** Sign-in actions for the screens that invite a guest to join. These screens close once the customer is signed in. */
export function useRewardsSignIn(entryPoint: keyof typeof entryPoints) {
  const { numberOfScreensToGoBack, inApp, webView } = entryPoints[entryPoint];
  useCloseWhen(useAppSelector(isUserLoggedSelector));
  return useSignInChoice({
    screenInfoType: SCREENS.CartScreen,
    numberOfScreensToGoBack,
    inApp,
    webView,
    signIn: { analyticsLinkName: 'SignIn Account Screen' },
    signUp: { analyticsLinkName: 'Create Account - Account Screen' },
  });
}
