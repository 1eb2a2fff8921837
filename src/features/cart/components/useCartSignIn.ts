import { SCREENS } from '@/analytics';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

const screenInfoType = SCREENS.CartScreen;
const streamlined = { analyticsLinkName: 'Streamline SignIn SignUp Cart Screen', screenInfoType };
const older = { analyticsLinkName: 'SignIn Cart Screen', screenInfoType };

/** The way into an account from the cart. Where one way serves everybody, it is called otherwise. */
export function useCartSignIn(loginInteractionMethod: 'Empty Cart' | 'saveForLater empty screen') {
  // The pages of the web site aren't told of the empty cart.
  const onWebSite = loginInteractionMethod === 'Empty Cart' ? {} : { loginInteractionMethod };
  const { isStreamlined, signInOrCreate, signIn } = useSignInChoice({
    inApp: { ...streamlined, loginInteractionMethod },
    webView: { ...streamlined, ...onWebSite },
    signIn: { ...older, ...onWebSite },
    signUp: { ...older, ...onWebSite },
  });
  return { isStreamlined, signIn: isStreamlined ? signInOrCreate : signIn };
}
