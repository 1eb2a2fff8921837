import { useNavigation } from '@react-navigation/native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { SCREENS } from '@/analytics/screens/screens';
import {
  getInAppStreamlinedFlowEnabled,
  getWebViewStreamlinedFlowEnabled,
} from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';

const screenInfoType = SCREENS.HomeScreen;

/** The ways from Home into an account. */
export function useHomeSignIn() {
  const navigation = useNavigation();
  const isInApp = useAppSelector(getInAppStreamlinedFlowEnabled);
  const isWebView = useAppSelector(getWebViewStreamlinedFlowEnabled);

  return {
    /** One way serves those who have an account and those who haven't. */
    isStreamlined: isInApp || isWebView || false,
    signInOrCreate: () => {
      trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Sign In' });
      if (isInApp)
        navigation.navigate('StreamlinedLogin', {
          screen: 'EmailScreen',
          params: {
            analyticsLinkName: 'Streamline SignIn SignUp Home Screen',
            screenInfoType,
            loginInteractionMethod: 'Home Screen',
          },
        });
      else
        navigation.navigate('StreamlinedLoginModal', {
          analyticsLinkName: 'SignIn SignUp Home Screen',
          screenInfoType,
        });
    },
    signIn: () => {
      trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Sign In' });
      navigation.navigate('SignInModal', { analyticsLinkName: 'SignIn Home Screen', screenInfoType });
    },
    signUp: () => {
      trackEvent('Home Screen Clicks', { Home_Screen_Clicks: 'Sign Up' });
      navigation.navigate('SignUpModal', { screenInfoType, analyticsLinkName: 'Create Account Home Screen' });
    },
  };
}
