/*
 * Fills the saved tab when there is nothing to list, with a text and buttons that depend on the
 * visitor. A guest is asked to sign in and gets shopping as the second choice, while for other
 * visitors shopping is the main button. Both actions come from hooks shared with other empty cart
 * screens.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { visitorSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system';
import { SavedListIllustration } from '../../components/empty/illustrations';
import { useCartSignIn } from '../../components/empty/useCartSignIn';
import { useContinueShopping } from '../../components/empty/useContinueShopping';
import { LineLink } from '../../components/line/LineLink';

/** Shown in place of an empty saved list. Guests have no list. */
export function SaveForLaterEmptyScreen() {
  // Only the exact value 'guest' leads to the sign-in version. Any other visitor state gets the
  // text about an empty list.
  const isGuest = useAppSelector(visitorSelector) === 'guest';
  // isStreamlined changes nothing here but the wording of the button, and the press calls the same
  // signIn either way.
  const { isStreamlined, signIn } = useCartSignIn('saveForLater empty screen');
  const continueShopping = useContinueShopping();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <SavedListIllustration />
      <Title size={3} role="heading" style={styles.title}>
        Saved for Later is empty
      </Title>
      <Body style={styles.text}>
        {isGuest
          ? 'Sign In now to save your favorite items for later and never miss out on our fantastic deals'
          : 'Looks like you haven’t saved any items yet'}
      </Body>
      {isGuest ? (
        <>
          <Button size="large" onPress={signIn} style={styles.button}>
            {isStreamlined ? 'Sign in or create account' : 'Sign in or sign up'}
          </Button>
          <LineLink title="Continue Shopping" onPress={continueShopping} />
        </>
      ) : (
        <Button size="large" onPress={continueShopping} style={styles.button}>
          Continue Shopping
        </Button>
      )}
    </ScrollView>
  );
}

/**
 * flexGrow lets short content fill the screen, so that it can be centred. With large text the
 * content grows past the screen and scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  title: { marginTop: 16, fontWeight: '500', textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 24 },
});
