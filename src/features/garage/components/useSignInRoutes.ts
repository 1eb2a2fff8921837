import { useNavigation } from '@react-navigation/native';
import { SCREENS } from '@/analytics/screens/screens';
import {
  getInAppStreamlinedFlowEnabled,
  getWebViewStreamlinedFlowEnabled,
} from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';

const screenInfoType = SCREENS.VehicleScreen;

/** The ways into an account. In the streamlined flow one screen serves both who has one and who has not. */
export function useSignInRoutes(place: 'Manage Vehicle Screen' | 'No Vehicle Screen') {
  const navigation = useNavigation();
  const isInApp = useAppSelector(getInAppStreamlinedFlowEnabled);
  const isWebView = useAppSelector(getWebViewStreamlinedFlowEnabled);

  const signInOrCreate = () => {
    const params = { analyticsLinkName: `Streamline SignIn SignUp ${place}`, screenInfoType };
    if (!isInApp) return navigation.navigate('StreamlinedLoginModal', params);
    const loginInteractionMethod = place.replace('Manage ', '');
    navigation.navigate('StreamlinedLogin', {
      screen: 'EmailScreen',
      params: { ...params, loginInteractionMethod },
    });
  };

  return {
    isStreamlined: isInApp || isWebView || false,
    signInOrCreate,
    signIn: () =>
      navigation.navigate('SignInModal', { analyticsLinkName: `SignIn ${place}`, screenInfoType }),
    signUp: () =>
      navigation.navigate('SignUpModal', { analyticsLinkName: `Create Account ${place}`, screenInfoType }),
  };
}
