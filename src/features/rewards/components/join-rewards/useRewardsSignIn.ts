import { SCREENS } from '@/analytics/screens/screens';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';
import { useCloseWhen } from '@/navigation/useCloseWhen';

/** Whoever has signed in there is back in the cart afterwards: so many screens close. */
const surfaces = {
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

/** The ways into an account from what invites to join. There is nothing to invite to once somebody is signed in. */
export function useRewardsSignIn(surface: keyof typeof surfaces) {
  const { numberOfScreensToGoBack, inApp, webView } = surfaces[surface];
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
