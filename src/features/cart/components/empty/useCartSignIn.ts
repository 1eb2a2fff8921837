import { SCREENS } from '@/analytics';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

/** The way into an account from the cart. Where one way serves everybody, it is called otherwise. */
export function useCartSignIn(loginInteractionMethod: 'Empty Cart' | 'saveForLater empty screen') {
  // The pages of the web site aren't told of the empty cart.
  const onWebSite = loginInteractionMethod === 'Empty Cart' ? {} : { loginInteractionMethod };
  const { isStreamlined, signInOrCreate, signIn } = useSignInChoice({
    screenInfoType: SCREENS.CartScreen,
    analyticsLinkName: 'Streamline SignIn SignUp Cart Screen',
    inApp: { loginInteractionMethod },
    webView: onWebSite,
    signIn: { analyticsLinkName: 'SignIn Cart Screen', ...onWebSite },
  });
  return { isStreamlined, signIn: isStreamlined ? signInOrCreate : signIn };
}
