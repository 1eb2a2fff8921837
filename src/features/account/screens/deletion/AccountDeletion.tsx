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

type AccountDeletionProps = CompositeScreenProps<
  StackScreenProps<AccountDeletionRoutes, 'AccountDeletion'>,
  StackScreenProps<AccountRoutes>
>;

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
 * Whether the account is gone. It is asked right after the profile was read, so a 401 says that the connection broke off
 * and the phone has sent it twice. Whoever is signed out by it isn't told: they know why.
 */
const hasDeletedAccount = () =>
  whileLoading(LOADING_TAGS.SIGN_OUT, async () => {
    try {
      await withTimeout(deleteUser());
      return true;
    } catch (error) {
      if (isUnauthorized(error)) return true;
      // Where the answer is lost, the session tells whether anybody is left.
      return !isRejection(error) && (await fetchUserHeaderDetailsData()).isAnonymous;
    }
  });

const FAILED = 'Something went wrong with account deletion. Please contact support';

const farewell = { name: 'AccountDeletionNavigator', params: { screen: 'AccountDeletionComplete' } };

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

/** Says what it means to delete the account, and asks twice. */
export function AccountDeletion({ navigation }: AccountDeletionProps) {
  const dispatch = useAppDispatch();
  const [runOne, isBusy] = useOneAtATime();
  const account = navigation.getParent();

  const deleteAccount = () =>
    runOne(async () => {
      const customer = await fetchUserDetails();
      // They have just been told that their session is over.
      if (!isUserLoggedSelector(getState())) return;
      if (!customer || !(await hasDeletedAccount())) return showImportantAlert(FAILED);
      // No way leads back to the profile of somebody who is gone. This screen may be gone with them.
      account?.dispatch(({ routes, ...state }) =>
        CommonActions.reset({ ...state, index: 1, routes: [routes[0]!, farewell] }),
      );
      setLoggedIn(false);
      void dispatch(logout(true, undefined, false));
    });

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
