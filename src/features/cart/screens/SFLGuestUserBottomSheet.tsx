/*
 * Tells a guest what saving for later offers and leads to the sign-in. `useSignInChoice` supplies
 * both the press handlers and the flag that decides between one combined button and a join button
 * with a separate sign-in link. The sheet saves nothing itself: it only passes the SKU from the
 * route params on to that hook.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { SCREENS } from '@/analytics';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';
import type { RootRoutes } from '@/navigation/routes';
import { LineLink } from '../components/line/LineLink';

/** Asks a guest to sign in before saving a part. The part is saved after the sign-in. */
export function SFLGuestUserBottomSheet({ route }: StackScreenProps<RootRoutes, 'SFLGuestUserBottomSheet'>) {
  // The handlers of all the buttons come from this one call, so the SKU, the analytics names and
  // the number of screens to go back are the same whichever one the guest presses.
  const choice = useSignInChoice({
    numberOfScreensToGoBack: 2,
    analyticsLinkName: 'SaveForLater',
    screenInfoType: SCREENS.CartScreen,
    saveForLaterItemSku: route.params.saveForLaterItemSku,
    loginInteractionMethod: 'saveForLater',
  });

  return (
    <SheetScrollView contentContainerStyle={styles.content}>
      <Title size={3} role="heading" style={styles.text}>
        {"Kestrova's new Save for Later feature is waiting!"}
      </Title>
      <Body style={styles.text}>
        Join Kestrova today to save your favorite items for later and never miss out on our fantastic deals.
      </Body>
      {choice.isStreamlined ? (
        <Button size="large" onPress={choice.signInOrCreate} style={styles.button}>
          SIGN IN OR CREATE ACCOUNT
        </Button>
      ) : (
        <>
          <Button size="large" onPress={choice.signUp} style={styles.button}>
            JOIN TODAY
          </Button>
          <LineLink title="Already a member? Sign in" onPress={choice.signIn} />
        </>
      )}
    </SheetScrollView>
  );
}

/**
 * `content` centres its children, which would shrink a button to the width of its label.
 * `alignSelf: 'stretch'` gives it the full width again.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 12 },
});
