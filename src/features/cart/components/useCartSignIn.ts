import { SCREENS } from '@/analytics';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

const screenInfoType = SCREENS.CartScreen;
const streamlined = { analyticsLinkName: 'Streamline SignIn SignUp Cart Screen', screenInfoType };
const older = { analyticsLinkName: 'SignIn Cart Screen', screenInfoType };

/** The way into an account from the cart. Where one way serves everybody, it is called otherwise. */
export function useCartSignIn(loginInteractionMethod: string) {
  const { isStreamlined, signInOrCreate, signIn } = useSignInChoice({
    inApp: { ...streamlined, loginInteractionMethod },
    webView: streamlined,
    signIn: older,
    signUp: older,
  });
  return { isStreamlined, signIn: isStreamlined ? signInOrCreate : signIn };
}
