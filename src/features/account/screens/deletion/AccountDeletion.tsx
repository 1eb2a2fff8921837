/*
 * Explains what deleting an account means, asks for a confirmation and carries the deletion out.
 * After the alert is confirmed, the profile is read, the deletion is sent, the account stack is
 * reset to the completion page, and the local session is ended. The order matters: reading the
 * profile first gives a later 401 its meaning, and the session ends only after the deletion is
 * known to have worked. A failure leaves the history and the session as they are and shows an
 * alert.
 */
import { CommonActions, type CompositeScreenProps } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';
import { LOADING_TAGS, PUBLIC_DOMAIN } from '@/core/constants';
import { isRejection, isUnauthorized } from '@/core/http/serviceErrors';
import { withTimeout } from '@/core/withTimeout';
import { logout } from '@/core/session/signOut';
import { setLoggedIn } from '@/core/session/loginState';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { deleteUser, fetchUserDetails } from '@/core/session/sessionApi';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { whileLoading } from '@/core/store/loading';
import { getState } from '@/core/store/storeAccess';
import { Button } from '@/design-system';
import type { AccountRoutes } from '@/navigation/routes';
import { showAlert, showImportantAlert } from '@/platform/alert';
import type { AccountDeletionRoutes } from './AccountDeletionNavigator';
import { DeletionPage } from './DeletionPage';

/**
 * Combines the routes of this small stack with those of the account stack around it, whose history
 * is replaced after the deletion.
 */
type AccountDeletionProps = CompositeScreenProps<
  StackScreenProps<AccountDeletionRoutes, 'AccountDeletion'>,
  StackScreenProps<AccountRoutes>
>;

/**
 * The text is also the React key of its list item, so two entries must not have the same text.
 * `isIndented` marks the points that explain the entry above them.
 */
const consequences: { text: string; isIndented?: boolean }[] = [
  {
    text: `Deleting your account will delete your online account permanently and you will not be able to sign in on ${PUBLIC_DOMAIN}, or the iOS/android app with this email address.`,
  },
  { text: 'You will not be able to create a new account using the same e-mail address in the future.' },
  { text: 'Deleting your online account will not affect your Kestrova Rewards account.' },
  { text: 'You will still be able to earn rewards like you do today.' },
  {
    text: 'Simply use your Member ID during guest checkout online or in the app or use your Member ID or phone number in-store when making a purchase.',
    isIndented: true,
  },
  {
    text: 'You will not be able to redeem rewards online or in the app moving forward.',
    isIndented: true,
  },
  {
    text: 'You will continue receiving rewards communications, coupons, deals, or notifications by email or US mail moving forward unless you have explicitly opted out of receiving those in the past.',
  },
];

/**
 * Resolves to whether the account is deleted. A 401 counts as success: the profile was read just before, so the phone
 * must have sent the deletion twice after a broken connection. While `SIGN_OUT` is loading, a 401 doesn't show the
 * alert about an expired session.
 */
const requestDeletion = () =>
  whileLoading(LOADING_TAGS.SIGN_OUT, async () => {
    // Three outcomes are told apart. An answer without an error means deleted, and so does a 401.
    // Another rejection by the server means not deleted. If no answer arrived, the deletion may
    // still have happened, so the session is asked.
    try {
      // The time limit keeps the customer from waiting forever behind the loading cover; running
      // out of time is handled in the `catch` like other errors.
      await withTimeout(deleteUser());
      return true;
    } catch (error) {
      // Must come before the check below, which would otherwise count a 401 as an ordinary
      // rejection and report a failure.
      if (isUnauthorized(error)) return true;
      // After a lost answer, an anonymous session means that the account is deleted.
      return !isRejection(error) && (await fetchUserHeaderDetailsData()).isAnonymous;
    }
  });

const FAILED = 'Something went wrong with account deletion. Please contact support';

/**
 * Names the nested screen, because the navigator would otherwise start with its first one, the
 * page that asks for the deletion.
 */
const completedRoute = { name: 'AccountDeletionNavigator', params: { screen: 'AccountDeletionComplete' } };

/**
 * The bullet is hidden from screen readers, so that they read just the text.
 */
const ListItem = ({ text, isIndented = false }: (typeof consequences)[number]) => (
  <View style={[styles.item, isIndented && styles.indented]}>
    <Subtitle size={1} aria-hidden color={colors.gray6}>
      {' • '}
    </Subtitle>
    <Body size={1} color={colors.gray6} style={styles.itemText}>
      {text}
    </Body>
  </View>
);

/** Explains what deleting the account means, and asks for a confirmation. */
export function AccountDeletion({ navigation }: AccountDeletionProps) {
  const dispatch = useAppDispatch();
  // `isBusy` covers the whole run, including the profile read, whereas the `SIGN_OUT` tag is set
  // just around the deletion request.
  const [runOne, isBusy] = useOneAtATime();
  // The account stack, which holds this navigator as one of its routes.
  const accountStack = navigation.getParent();

  const deleteAccount = () =>
    runOne(async () => {
      // Makes sure that the session still works right before the deletion. The login state is then
      // read from the store directly, because a value from the last render could be outdated after
      // the `await`.
      const customer = await fetchUserDetails();
      // The session has expired, and an alert has already told the customer.
      if (!isUserLoggedSelector(getState())) return;
      // Without a profile, the deletion isn't even sent, as `||` stops at the first true part.
      // Both cases show the same alert.
      if (!customer || !(await requestDeletion())) return showImportantAlert(FAILED);
      // The customer must not go back to a profile that no longer exists. This screen may be closed by now, so the
      // parent resets the history.
      accountStack?.dispatch(({ routes, ...state }) =>
        CommonActions.reset({ ...state, index: 1, routes: [routes[0]!, completedRoute] }),
      );
      // Comes after the reset, so the completion page is already in place when the session ends.
      setLoggedIn(false);
      // Gets no navigator, unlike the sign-out in the account menu, which resets all tabs. Such a
      // reset would also remove the completion page.
      void dispatch(logout(true, undefined, false));
    });

  // "Cancel" leaves the whole page and not just the alert, the same as "NO, KEEP ACCOUNT". Nothing
  // is sent before "Delete" is pressed.
  const confirm = () =>
    showAlert(
      'Delete Account',
      'Are you sure you want to delete your Kestrova account? This can’t be undone',
      [
        { text: 'Cancel', style: 'cancel', onPress: navigation.goBack },
        { text: 'Delete', style: 'destructive', onPress: () => void deleteAccount() },
      ],
    );

  return (
    <>
      <DeletionPage
        toolbar={<ModalToolbar onBack={navigation.goBack} />}
        buttons={
          <>
            <Button size="large" onPress={confirm} attributes={{ testID: 'delete-account-button' }}>
              YES, DELETE ACCOUNT
            </Button>
            <Button
              size="large"
              variant="secondary"
              onPress={navigation.goBack}
              attributes={{ testID: 'cancel-delete-button' }}
            >
              NO, KEEP ACCOUNT
            </Button>
          </>
        }
      >
        <Subtitle size={1} role="heading">
          Delete Account
        </Subtitle>
        <Subtitle size={2}>Before deleting your account, here’s what to know:</Subtitle>
        {consequences.map((consequence) => (
          <ListItem key={consequence.text} {...consequence} />
        ))}
        <Subtitle size={2}>Do you want to continue deleting this account?</Subtitle>
      </DeletionPage>
      <Loading isLoading={isBusy} />
    </>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  indented: { marginLeft: 16 },
  itemText: { flex: 1 },
});
