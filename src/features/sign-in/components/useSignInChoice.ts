import { useNavigation } from '@react-navigation/native';
import {
  getInAppStreamlinedFlowEnabled,
  getWebViewStreamlinedFlowEnabled,
} from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import type { LoginRouteParams } from '@/navigation/routes';

/** What a place that leads to signing in passes to every way, and what to one of them alone. */
interface Entrance extends LoginRouteParams {
  inApp?: LoginRouteParams;
  webView?: LoginRouteParams;
  signIn?: LoginRouteParams;
  signUp?: LoginRouteParams;
}

/** Whether one way serves both who has an account and who has not. */
export function useIsStreamlined(): boolean {
  const isInApp = useAppSelector(getInAppStreamlinedFlowEnabled);
  const isWebView = useAppSelector(getWebViewStreamlinedFlowEnabled);
  return isInApp || isWebView || false;
}

/** The ways into an account that the server's switches leave open. `onChoose` is called before one of them opens. */
export function useSignInChoice(
  { inApp, webView, signIn, signUp, ...shared }: Entrance,
  onChoose?: (click: 'Sign In' | 'Sign Up') => void,
) {
  const navigation = useNavigation();
  const isInApp = useAppSelector(getInAppStreamlinedFlowEnabled);
  return {
    isStreamlined: useIsStreamlined(),
    signInOrCreate: () => {
      onChoose?.('Sign In');
      if (isInApp)
        navigation.navigate('StreamlinedLogin', { screen: 'EmailScreen', params: { ...shared, ...inApp } });
      else navigation.navigate('StreamlinedLoginModal', { ...shared, ...webView });
    },
    signIn: () => {
      onChoose?.('Sign In');
      navigation.navigate('SignInModal', { ...shared, ...signIn });
    },
    signUp: () => {
      onChoose?.('Sign Up');
      navigation.navigate('SignUpModal', { ...shared, ...signUp });
    },
  };
}
