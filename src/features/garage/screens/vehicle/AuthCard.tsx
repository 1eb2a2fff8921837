import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import { useIsStreamlined } from '@/features/sign-in/components/useSignInChoice';
import { phone, phoneStreamlined } from '../../components/drawings/pictures';

export interface AuthCardProps {
  onSignUpPress: () => void;
  onSignInPress: () => void;
  onSignInOrCreatePress: () => void;
}

/** Invites a guest to create an account. */
export function AuthCard({ onSignUpPress, onSignInPress, onSignInOrCreatePress }: AuthCardProps) {
  const isStreamlined = useIsStreamlined();
  const signIn = () => {
    trackEvent('More Screen Clicks', { More_Screen_Clicks: 'Sign In' });
    onSignInPress();
  };
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Image
          source={isStreamlined ? phoneStreamlined : phone}
          style={isStreamlined ? styles.smallPhone : styles.phone}
          resizeMode="contain"
          aria-hidden
        />
        <View style={styles.texts}>
          <Title>You’re Missing Out</Title>
          <Body>
            {isStreamlined
              ? 'Keep track of service history, view DIY Suggestions and More.'
              : 'Keep track of your service history, view DIY suggestions and access free repair guides.'}
          </Body>
          {!isStreamlined && (
            <View style={styles.buttons}>
              <Button onPress={onSignUpPress} attributes={{ accessibilityLabel: 'Sign up' }}>
                SIGN UP
              </Button>
              <TouchableOpacity
                onPress={signIn}
                style={styles.link}
                accessibilityRole="button"
                aria-label="Sign In"
              >
                <Body underline>Sign In</Body>
              </TouchableOpacity>
            </View>
          )}
        </View>
      </View>
      {isStreamlined && (
        <Button style={styles.wideButton} onPress={onSignInOrCreatePress}>
          SIGN IN OR CREATE ACCOUNT
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 24,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.gray8,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  phone: { width: 100, height: 170 },
  smallPhone: { width: 57.6, height: 84 },
  texts: { flex: 1, marginLeft: 16, gap: 4 },
  buttons: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  wideButton: { marginTop: 16, borderRadius: 22 },
});
