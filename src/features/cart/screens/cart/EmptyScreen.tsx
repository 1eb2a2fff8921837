/*
 * Shows a message, a button to continue shopping and up to two links below it. `EmptyScreen` reads
 * the store and decides which links apply. Each link is a component of its own, so its sign-in or
 * navigation hook runs only while that link is shown.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { getSaveForLaterEnabled } from '@/core/configuration/globalConfig';
import { visitorSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system';
import type { CartTabRoutes } from '@/navigation/routes';
import { EmptyCartIllustration } from '../../components/empty/illustrations';
import { useCartSignIn } from '../../components/empty/useCartSignIn';
import { useContinueShopping } from '../../components/empty/useContinueShopping';
import { saveForLaterCountSelector } from '../../state/saveForLaterSlice';

/**
 * `isStreamlined` changes only the wording and the look: both variants call the same `signIn`. The
 * whole sentence reacts to a press, not just the bold words. The strings in braces keep the spaces
 * next to the bold text, which JSX would drop at a line break.
 */
function SignInLine() {
  const { isStreamlined, signIn } = useCartSignIn('Empty Cart');
  return (
    <Pressable role="button" onPress={signIn} style={styles.line}>
      <Body style={styles.text}>
        {'Have an Account? '}
        {isStreamlined ? (
          <Body bold underline>
            Sign In or Create Account
          </Body>
        ) : (
          <Body bold color={colors.orange2}>
            Sign In
          </Body>
        )}
        {' to view your cart.'}
      </Body>
    </Pressable>
  );
}

/**
 * Expects a count of at least 1, which the caller checks. 1 gives '1 saved item' and 3 gives '3
 * saved items'.
 */
function SavedItemsLine({ count }: { count: number }) {
  // The target is a route of the cart tabs. The line depends on `getSaveForLaterEnabled`, the same
  // flag that makes the cart open with `CartNavigator`.
  const navigation = useNavigation<NavigationProp<CartTabRoutes>>();
  return (
    <Pressable role="link" onPress={() => navigation.navigate('SavedForLater')} style={styles.line}>
      <Body style={styles.text}>
        {'See your '}
        <Body bold underline>
          {count === 1 ? '1 saved item' : `${count} saved items`}
        </Body>
      </Body>
    </Pressable>
  );
}

/** Shown in place of an empty cart. */
export function EmptyScreen() {
  // Only 'guest' brings up the sign-in line. While the visitor is still 'unknown' it stays hidden,
  // so a member doesn't see it flash by.
  const visitor = useAppSelector(visitorSelector);
  const savedCount = useAppSelector(saveForLaterCountSelector);
  const hasSavedList = useAppSelector(getSaveForLaterEnabled);
  const continueShopping = useContinueShopping();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <EmptyCartIllustration />
      <Title size={3} role="heading" style={styles.title}>
        Your cart is empty
      </Title>
      <Body style={styles.text}>Looks like you haven’t added any items to your cart yet</Body>
      <Button size="large" onPress={continueShopping} style={styles.button}>
        CONTINUE SHOPPING
      </Button>
      {visitor === 'guest' && <SignInLine />}
      {hasSavedList && savedCount > 0 && <SavedItemsLine count={savedCount} />}
    </ScrollView>
  );
}

/**
 * `flexGrow` centres the content on a tall screen and still lets it scroll on a short one.
 * `minHeight` gives the one-line links enough height to be pressed easily.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  title: { marginTop: 16, fontWeight: '500', textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 24 },
  line: { minHeight: 44, justifyContent: 'center' },
});
