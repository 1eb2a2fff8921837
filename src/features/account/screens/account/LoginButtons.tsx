import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { SCREENS, trackEvent } from '@/analytics';
import { Body } from '@/components/kv-mobile-components/typography';
import {
  getInAppStreamlinedFlowEnabled,
  getWebViewStreamlinedFlowEnabled,
} from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system';

const screenInfoType = SCREENS.Account;
const streamlined = { analyticsLinkName: 'Streamline SignIn SignUp Account Screen', screenInfoType };

/** The ways into an account. */
export function LoginButtons() {
  const navigation = useNavigation();
  const isInApp = useAppSelector(getInAppStreamlinedFlowEnabled);
  const isWebView = useAppSelector(getWebViewStreamlinedFlowEnabled);

  const openSignInOrCreateAccount = () => {
    if (!isInApp) return navigation.navigate('StreamlinedLoginModal', streamlined);
    const params = { ...streamlined, loginInteractionMethod: 'AccountScreen' };
    navigation.navigate('StreamlinedLogin', { screen: 'EmailScreen', params });
  };
  const openSignUp = () => {
    trackEvent('More Screen Clicks', { More_Screen_Clicks: 'Sign Up' });
    navigation.navigate('SignUpModal', {
      screenInfoType,
      analyticsLinkName: 'Create Account - Account Screen',
    });
  };
  const openSignIn = () => {
    trackEvent('More Screen Clicks', { More_Screen_Clicks: 'Sign In' });
    navigation.navigate('SignInModal', { analyticsLinkName: 'SignIn Account Screen', screenInfoType });
  };

  if (isInApp || isWebView)
    return (
      <View style={styles.wide}>
        <Button
          size="large"
          onPress={openSignInOrCreateAccount}
          attributes={{ testID: 'sign-in-or-create-account-button' }}
        >
          SIGN IN OR CREATE ACCOUNT
        </Button>
      </View>
    );
  return (
    <View style={styles.row}>
      <Button size="large" onPress={openSignUp} style={styles.signUp}>
        SIGN UP
      </Button>
      <Pressable role="button" onPress={openSignIn} style={styles.signIn}>
        <Body size={1} underline>
          Sign In
        </Body>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  wide: { paddingVertical: 16, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16, paddingLeft: 16 },
  signUp: { flex: 1 },
  signIn: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
