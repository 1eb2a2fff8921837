/*
 * Shows guests the rewards invitation in one of two layouts, chosen by a flag from the sign-in
 * hook. The streamlined layout is a centred column with one button for signing in or creating an
 * account. The other has separate buttons for the two, beside the text or below it when the layout
 * is stacked. Both share the heading, and the hook supplies the press handlers.
 */
import { StyleSheet, View } from 'react-native';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVCard';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Body } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import { Text } from '@/design-system/text/Text';
import { useStepVariant } from '../../state/nextStep';
import { cardFrame } from './cardFrame';
import { useHomeSignIn } from './useHomeSignIn';

/**
 * The visible heading is split into two nested texts for its colours, so the whole phrase is kept
 * here for screen readers.
 */
const HEADING = 'REWARDS ARE WAITING!';

/** Invites a guest to join the rewards program. */
export function GuestCard() {
  const { isStreamlined, signInOrCreate, signIn, signUp } = useHomeSignIn();
  // Only the streamlined button uses the variant, but hooks must run in the same order on each
  // render, so it is read before the layouts part.
  const variant = useStepVariant('account');
  const isStacked = useIsStacked();
  // Built once for both layouts. The label, hint and test ID belong to the layout with two
  // buttons; the streamlined one passes just the role.
  const heading = (
    <Text
      fontFamily="headline"
      size="112"
      align={isStreamlined ? 'center' : 'start'}
      attributes={
        isStreamlined
          ? { role: 'heading' }
          : {
              role: 'heading',
              testID: 'usercard-text-rewards-are-waiting',
              accessibilityLabel: HEADING,
              accessibilityHint: HEADING,
            }
      }
    >
      {'REWARDS '}
      <Text fontFamily="headline" size="112" weight="bold" color="accent">
        ARE WAITING!
      </Text>
    </Text>
  );

  if (isStreamlined)
    return (
      <KVPressableCard style={[cardFrame.user, styles.column]}>
        {heading}
        <Text size="087" align="center">
          {'Join '}
          <Text size="087" weight="bold">
            Kestrova Rewards
          </Text>
          {' & start earning today.'}
        </Text>
        <Button
          size="large"
          variant={variant}
          onPress={signInOrCreate}
          style={styles.button}
          attributes={{ testID: 'sign-in-or-create-account-button' }}
        >
          Sign in or create account
        </Button>
      </KVPressableCard>
    );
  // Side by side, the texts and the buttons share the width 3 to 2. In a card 328 points wide, the
  // padding and the gap leave 280, so the texts get 168 and the buttons 112. When stacked, neither
  // part gets a flex value, and each is as high as its content.
  return (
    <KVPressableCard style={[cardFrame.user, styles.parts, !isStacked && styles.columns]}>
      <View style={[styles.texts, !isStacked && styles.wide]}>
        {heading}
        <Body>
          {'Sign in or sign up to earn '}
          <Body bold color={colors.orange2}>
            Kestrova Rewards
          </Body>
          , view your order history, and more.
        </Body>
      </View>
      <View style={[styles.buttons, !isStacked && styles.narrow]}>
        <Button
          variant="secondary"
          onPress={signIn}
          attributes={{ testID: 'usercard-button-signin', accessibilityLabel: 'Sign In' }}
        >
          SIGN IN
        </Button>
        <Button
          onPress={signUp}
          attributes={{ testID: 'usercard-button-signup', accessibilityLabel: 'Sign Up' }}
        >
          SIGN UP
        </Button>
      </View>
    </KVPressableCard>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16 },
  button: { alignSelf: 'stretch', marginTop: 4, borderRadius: 24 },
  parts: { gap: 16, padding: 16 },
  columns: { flexDirection: 'row', alignItems: 'center' },
  texts: { gap: 8 },
  wide: { flex: 3 },
  buttons: { gap: 6 },
  narrow: { flex: 2 },
});
