/*
 * Picks one of three views for the customer's rewards: a form for entering an account, a
 * placeholder while a member's account is missing, or the full section with its balance. The
 * account and the entered values come from the rewards hook, which Payment also reads for the
 * purchase. Applying and removing the balance share one path through changeOrder, which ends with
 * a snackbar or an alert.
 */
import { StyleSheet, View } from 'react-native';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { getCustomerLookupEnabled } from '@/core/configuration/globalConfig';
import { USER_TYPE } from '@/core/constants';
import { fetchUserRewards } from '@/core/session/rewardsAccount';
import { customerInfoSelector, isUserLoggedSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Loader } from '@/design-system';
import { showAlert } from '@/platform/alert';
import { applyRewardsBalance, removeRewardsBalance } from '../../api/paymentAccounts';
import { DividedSection } from '../../components/DividedSection';
import { RewardsSection } from '../../components/rewards/RewardsSection';
import { RewardsV2 } from '../../components/rewards/RewardsV2';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { changeBalances } from './changeBalances';
import type { useOpenOrder } from './useOpenOrder';
import type { useRewardsEntry } from './useRewardsEntry';

interface PaymentRewardsProps {
  checkout: CheckoutSummary;
  order: ReturnType<typeof useOpenOrder>;
  rewards: ReturnType<typeof useRewardsEntry>;
}

/** The rewards account that gets the credits for the order, and the payment with its balance. */
export function PaymentRewards({ checkout, order, rewards }: PaymentRewardsProps) {
  const isSignedIn = useAppSelector(isUserLoggedSelector);
  // Number() lets a type stored as text match the numeric constant. A missing type becomes NaN,
  // which equals nothing, so such a customer isn't treated as a member.
  const { userType } = useAppSelector(customerInfoSelector);
  const isLookupEnabled = useAppSelector(getCustomerLookupEnabled);
  const { showSnackbar } = useOrvexSnackbar();

  // Takes the request as a function, so it is sent only once changeOrder runs the callback. A
  // promise passed in directly would already have started.
  const changeRewards = (request: () => ReturnType<typeof applyRewardsBalance>, text: string) =>
    void order.changeOrder(async () => {
      const fallback = 'There was an error applying your rewards balance';
      const failure = await changeBalances(order, request(), fallback);
      // No failure text means success, and the return skips the alert and the new read of the
      // account.
      if (!failure) return showSnackbar({ text });
      // The account is read again only after a failure. That read isn't awaited, so this change
      // ends without waiting for it.
      showAlert('Kestrova', failure);
      // The balance may have been spent elsewhere.
      void fetchUserRewards();
    });
  // The token belongs to the rewards payment already applied to this order. Wrapping it in a
  // function without arguments lets changeRewards treat removing like applying.
  const remove = () => removeRewardsBalance(checkout.loyaltyCard?.paymentRefToken ?? '');

  // All three conditions must hold. A guest with lookup enabled sees the form until an account
  // with a rewardsId is there, and then moves on to the full section. Signed-in customers skip the
  // form.
  if (isLookupEnabled && !isSignedIn && !rewards.account?.rewardsId)
    return <RewardsV2 {...rewards.selected} onChange={rewards.enter} />;
  // Members aren't asked for their number just because their account hasn't loaded.
  if (!rewards.account && Number(userType) === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED)
    return (
      <DividedSection top={false}>
        <View style={styles.placeholder}>
          {rewards.isReading ? (
            <Loader />
          ) : (
            <ListFailure text="We couldn't load your rewards." onRetry={rewards.readAccount} />
          )}
        </View>
      </DividedSection>
    );
  // Also reached without an account by customers who are neither asked for one nor known as linked
  // members. The balance is then undefined, so RewardsSection has to accept that.
  return (
    <DividedSection top={false}>
      <RewardsSection
        checkoutDetails={checkout}
        userRewardsId={rewards.selected.rewardsId}
        rewardBalance={rewards.account?.rewardBalance}
        onBottomSheetOpen={(name) => rewards.openSheet(name, checkout)}
        onApplyRewards={() => changeRewards(applyRewardsBalance, 'Rewards has been applied')}
        onRemoveRewards={() => changeRewards(remove, 'Rewards has been removed')}
      />
    </DividedSection>
  );
}

// As high as the loaded section, so that the card fields below don't move.
const styles = StyleSheet.create({ placeholder: { minHeight: 169, justifyContent: 'center' } });
