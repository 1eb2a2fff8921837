import { SCREENS } from '@/analytics';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

/** Signs in from the cart: with the streamlined flow if it is enabled, else on the web site's page. */
export function useCartSignIn(loginInteractionMethod: 'Empty Cart' | 'saveForLater empty screen') {
  // For the empty cart, the web pages get no interaction method.
  const webPageParams = loginInteractionMethod === 'Empty Cart' ? {} : { loginInteractionMethod };
  const { isStreamlined, signInOrCreate, signIn } = useSignInChoice({
    screenInfoType: SCREENS.CartScreen,
    analyticsLinkName: 'Streamline SignIn SignUp Cart Screen',
    inApp: { loginInteractionMethod },
    webView: webPageParams,
    signIn: { analyticsLinkName: 'SignIn Cart Screen', ...webPageParams },
  });
  return { isStreamlined, signIn: isStreamlined ? signInOrCreate : signIn };
}
