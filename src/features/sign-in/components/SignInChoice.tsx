import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system';
import type { useSignInChoice } from './useSignInChoice';

type SignInChoiceProps = ReturnType<typeof useSignInChoice>;

/** One button for the streamlined flow, or one to sign in and one to sign up. */
export const SignInChoice = ({ isStreamlined, signInOrCreate, signIn, signUp }: SignInChoiceProps) =>
  isStreamlined ? (
    <Button size="large" onPress={signInOrCreate} attributes={{ testID: 'streamline-button' }}>
      SIGN IN OR CREATE ACCOUNT
    </Button>
  ) : (
    <View style={styles.row}>
      <Button variant="secondary" size="large" onPress={signIn} style={styles.button}>
        SIGN IN
      </Button>
      <Button size="large" onPress={signUp} style={styles.button}>
        JOIN NOW
      </Button>
    </View>
  );

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  button: { flex: 1, paddingHorizontal: 8 },
});
