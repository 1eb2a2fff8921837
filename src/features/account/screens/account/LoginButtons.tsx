/*
 * Lets a guest sign in or create an account from the account page. `useSignInChoice` decides
 * between one combined button and two separate ones, and also supplies the handlers. The two
 * separate buttons report a click before they start their flow, while the combined one calls its
 * handler directly.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { SCREENS, trackEvent } from '@/analytics';
import { Body } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

/**
 * Kept outside the component, so the hook gets the same object on every render. It has separate
 * analytics names for the combined, sign-in and sign-up ways.
 */
const entryPoint = {
  screenInfoType: SCREENS.Account,
  analyticsLinkName: 'Streamline SignIn SignUp Account Screen',
  inApp: { loginInteractionMethod: 'AccountScreen' },
  signIn: { analyticsLinkName: 'SignIn Account Screen' },
  signUp: { analyticsLinkName: 'Create Account - Account Screen' },
};

export function LoginButtons() {
  const choice = useSignInChoice(entryPoint);
  const openSignUp = () => {
    trackEvent('More Screen Clicks', { More_Screen_Clicks: 'Sign Up' });
    choice.signUp();
  };
  const openSignIn = () => {
    trackEvent('More Screen Clicks', { More_Screen_Clicks: 'Sign In' });
    choice.signIn();
  };

  // This return must stay below the hook call, since React needs the same hooks on every render.
  if (choice.isStreamlined)
    return (
      <View style={styles.wide}>
        <Button
          size="large"
          onPress={choice.signInOrCreate}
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
