/*
 * Turns two configuration switches and the name of the calling screen into functions that navigate
 * to the sign-in screens. Each function sends along an analytics name built from that screen's
 * name.
 */
import { useNavigation } from '@react-navigation/native';
import { SCREENS } from '@/analytics/screens/screens';
import {
  getInAppStreamlinedFlowEnabled,
  getWebViewStreamlinedFlowEnabled,
} from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';

const screenInfoType = SCREENS.VehicleScreen;

/** Whether one screen serves both who has an account and who has not. */
export function useIsStreamlined(): boolean {
  // Both switches are read into constants first, because joining the hook calls with || would skip
  // the second one whenever the first is on.
  const isInApp = useAppSelector(getInAppStreamlinedFlowEnabled);
  const isWebView = useAppSelector(getWebViewStreamlinedFlowEnabled);
  return isInApp || isWebView || false;
}

/** The ways into an account. */
export function useSignInRoutes(place: 'Manage Vehicle Screen' | 'No Vehicle Screen') {
  const navigation = useNavigation();
  const isInApp = useAppSelector(getInAppStreamlinedFlowEnabled);
  const isStreamlined = useIsStreamlined();

  const signInOrCreate = () => {
    const params = { analyticsLinkName: `Streamline SignIn SignUp ${place}`, screenInfoType };
    // The in-app flow wins when both switches are on, since only its own switch is checked here.
    if (!isInApp) return navigation.navigate('StreamlinedLoginModal', params);
    // "Manage Vehicle Screen" becomes "Vehicle Screen"; "No Vehicle Screen" stays as it is.
    const loginInteractionMethod = place.replace('Manage ', '');
    navigation.navigate('StreamlinedLogin', {
      screen: 'EmailScreen',
      params: { ...params, loginInteractionMethod },
    });
  };

  return {
    isStreamlined,
    signInOrCreate,
    signIn: () =>
      navigation.navigate('SignInModal', { analyticsLinkName: `SignIn ${place}`, screenInfoType }),
    signUp: () =>
      navigation.navigate('SignUpModal', { analyticsLinkName: `Create Account ${place}`, screenInfoType }),
  };
}
