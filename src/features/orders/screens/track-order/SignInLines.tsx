/*
 * Provides the two sign-in prompts of the order tracking form. Both get their actions from
 * useSignInOptions and read the session from the store, so they change when the customer signs in.
 * In the streamlined variant one line offers both sign-in and account creation; otherwise the
 * second line offers the sign-up separately.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SCREENS } from '@/analytics';
import { colors } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

/**
 * Both lines pass this same object, so their actions are reported under the same set of link
 * names.
 */
const entryPoint = {
  screenInfoType: SCREENS.TrackOrder,
  analyticsLinkName: 'Streamline SignIn SignUp Track Order Screen',
  inApp: { loginInteractionMethod: 'Track Order Screen' },
  signIn: { analyticsLinkName: 'Track Order Screen' },
  signUp: { analyticsLinkName: 'Create Account - Track Order Screen' },
};

/** Closes the screen after the sign-in, because the customer can now see all orders in the order history. */
const useSignInOptions = () => useSignInChoice(entryPoint, useNavigation().goBack);

export function SignInLine() {
  const { isStreamlined, signInOrCreate, signIn } = useSignInOptions();
  // The hook above has to run before this return, so that the order of hooks stays the same when
  // the session changes.
  if (useAppSelector(isUserLoggedSelector)) return <Body>Find a single order with the form below.</Body>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={isStreamlined ? signInOrCreate : signIn}
      style={styles.line}
    >
      <Body>
        {'Find a single order with the form below or '}
        {isStreamlined ? (
          <Body bold underline>
            Sign In or Create Account
          </Body>
        ) : (
          <Body underline color={colors.blue4}>
            Sign In
          </Body>
        )}
        {' to view your entire order history.'}
      </Body>
    </TouchableOpacity>
  );
}

export function SignUpLine() {
  const { isStreamlined, signUp } = useSignInOptions();
  const isSignedIn = useAppSelector(isUserLoggedSelector);
  // In the streamlined variant SignInLine already offers to create an account, and a signed-in
  // customer needs neither.
  if (isStreamlined || isSignedIn) return null;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={signUp} style={[styles.line, styles.centred]}>
      <Body>
        {"Don't have an Account? "}
        <Body bold color={colors.orange2}>
          Sign Up
        </Body>
        {' to start tracking.'}
      </Body>
    </TouchableOpacity>
  );
}

/**
 * The minimum height keeps a one-line text easy to tap.
 */
const styles = StyleSheet.create({
  line: { justifyContent: 'center', minHeight: 44 },
  centred: { alignItems: 'center' },
});
