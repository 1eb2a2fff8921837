import { useNavigation } from '@react-navigation/native';
import { SCREENS } from '@/analytics';
import {
  getInAppStreamlinedFlowEnabled,
  getWebViewStreamlinedFlowEnabled,
} from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';

const screenInfoType = SCREENS.CartScreen;

/** The way into an account from the cart. Where one way serves everybody, it is called otherwise. */
export function useCartSignIn(loginInteractionMethod: string) {
  const navigation = useNavigation();
  const isInApp = useAppSelector(getInAppStreamlinedFlowEnabled);
  const isWebView = useAppSelector(getWebViewStreamlinedFlowEnabled);
  const streamlined = { analyticsLinkName: 'Streamline SignIn SignUp Cart Screen', screenInfoType };

  function signIn() {
    if (isInApp)
      navigation.navigate('StreamlinedLogin', {
        screen: 'EmailScreen',
        params: { ...streamlined, loginInteractionMethod },
      });
    else if (isWebView) navigation.navigate('StreamlinedLoginModal', streamlined);
    else navigation.navigate('SignInModal', { analyticsLinkName: 'SignIn Cart Screen', screenInfoType });
  }
  return { isStreamlined: isInApp || isWebView || false, signIn };
}
