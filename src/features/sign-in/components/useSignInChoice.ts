import { useNavigation } from '@react-navigation/native';
import {
  getInAppStreamlinedFlowEnabled,
  getWebViewStreamlinedFlowEnabled,
} from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import type { LoginRouteParams } from '@/navigation/routes';

/** Parameters for all sign-in screens, and for each kind of them. */
interface EntryPoint extends LoginRouteParams {
  inApp?: LoginRouteParams;
  webView?: LoginRouteParams;
  signIn?: LoginRouteParams;
  signUp?: LoginRouteParams;
}

/** Whether one flow serves both to sign in and to create an account. */
export function useIsStreamlined(): boolean {
  const isInApp = useAppSelector(getInAppStreamlinedFlowEnabled);
  const isWebView = useAppSelector(getWebViewStreamlinedFlowEnabled);
  return isInApp || isWebView || false;
}

/** Opens the sign-in screens that the remote configuration enables. `onChoose` is called before one of them opens. */
export function useSignInChoice(
  { inApp, webView, signIn, signUp, ...shared }: EntryPoint,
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
