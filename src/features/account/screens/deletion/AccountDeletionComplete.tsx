/*
 * Tells the customer that the deletion was submitted, and repeats what happens to the rewards
 * account. It shares the layout of the page before it, but shows a close icon in place of the
 * usual back icon. The close icon and the "OK" button do the same thing. The page reads nothing
 * from the store, so it keeps working while the customer is being signed out.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { colors, KVIconList } from '@/components/kv-mobile-components';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import type { AccountDeletionRoutes } from './AccountDeletionNavigator';
import { DeletionPage } from './DeletionPage';

/** Only the first screen of the account tab is left below this one, so `goBack` opens that. */
export function AccountDeletionComplete({
  navigation,
}: StackScreenProps<AccountDeletionRoutes, 'AccountDeletionComplete'>) {
  // No customer data may be needed here: this page opens just before the session is ended.
  return (
    <DeletionPage
      toolbar={
        <ModalToolbar
          backIcon={KVIconList.closeAndroid}
          backButtonAccessibilityLabel="Close"
          onBack={navigation.goBack}
        />
      }
      buttons={
        <Button size="large" onPress={navigation.goBack}>
          OK
        </Button>
      }
    >
      <Subtitle size={1} role="heading">
        We’re sad to see you go
      </Subtitle>
      <Body size={1} color={colors.gray6}>
        Your account deletion has been initiated and successfully submitted.
      </Body>
      <Body size={1} color={colors.gray6}>
        As stated previously, deleting your online account will not affect your Kestrova Rewards account. You
        will still be able to earn rewards like you do today. Simply use your Member ID during guest checkout
        online or in the app or use your Member ID or phone number in-store when making a purchase. However,
        you will not be able to redeem rewards online or in the app moving forward.
      </Body>
    </DeletionPage>
  );
}
