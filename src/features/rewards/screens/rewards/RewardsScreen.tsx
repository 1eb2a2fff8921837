/*
 * Loads the rewards account when the screen opens and picks one of three bodies: the offer to link
 * an account, an error with a retry, or the balance with what expires next. The result of the
 * request isn't read here; the account, the customer's names and the user type come from the
 * store. `isBusy` only says whether a request is running, and the programme links close the page
 * in every case.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SCREENS } from '@/analytics/screens/screens';
import { useReportScreen } from '@/analytics/screens/useReportScreen';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { ScrollScreen } from '@/components/kv-mobile-components/sticky-header/ScrollScreen';
import { Body } from '@/components/kv-mobile-components/typography';
import { USER_TYPE } from '@/core/constants';
import { formatPrice } from '@/core/formatters';
import { fetchUserRewards } from '@/core/session/rewardsAccount';
import { customerInfoSelector, loyaltyAccountSelector, visitorSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import type { AccountRoutes, InnerScreenProps } from '@/navigation/routes';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import { LinkRewardsCard } from '../../components/link-rewards/LinkRewardsCard';
import { AboutProgram } from './AboutProgram';
import { CreditsCard } from './CreditsCard';
import { ExpiringRewards } from './ExpiringRewards';
import { RewardsScanCard } from './RewardsScanCard';

type RewardsScreenProps = InnerScreenProps<AccountRoutes, 'Rewards'>;

const LINKING =
  'Your Rewards account is being linked to your online account. Your rewards will show here once that is done.';

/** Shows a member's balance, the progress to the next reward, and what expires next. */
export function RewardsScreen({ navigation, route }: RewardsScreenProps) {
  // The route can be opened without params, and then counts as not modal.
  const { isModal = false } = route.params ?? {};
  // The empty object lets the fields be read before an account is in the store; `rewardsId` is
  // then undefined, which is what the error branch tests.
  const account = useAppSelector(loyaltyAccountSelector) ?? {};
  const { firstName, lastName, userType } = useAppSelector(customerInfoSelector);
  // Starts as true because the first render comes before the request. With false, the error view
  // would flash up until the effect runs.
  const [isBusy, setIsBusy] = useState(true);

  useReportScreen(SCREENS.KVRewardsScreen, { rewardBalance: account.rewardBalance });
  // `finally` ends the busy state after a failure too; otherwise the error view with its retry
  // could never appear.
  const load = () => void fetchUserRewards().finally(() => setIsBusy(false));
  // `load` is a new function on each render. The effect event lets the effect call it without
  // listing it as a dependency, so the request isn't repeated with each render.
  const loadFirst = useEffectEvent(load);
  useEffect(() => loadFirst(), []);

  // A deep link can open this screen before the session is known. If the customer is a guest, the account page below
  // offers to sign in.
  useCloseWhen(useAppSelector(visitorSelector) === 'guest');

  // The busy state has to be set again first: it hides the error view while the new request runs.
  const tryAgain = () => {
    setIsBusy(true);
    load();
  };

  // A missing user type becomes NaN, which equals none of the constants. Such a customer counts as
  // linked and gets the error view or the account, depending on `rewardsId`.
  const kind = Number(userType);
  // Kept apart from `isUnlinked` because a customer whose link is under way sees the waiting note
  // in place of the card that offers linking.
  const isBeingLinked = kind === USER_TYPE.TARNEX_LOYALTY_LINK_STARTED;
  // The customer has no rewards account, or it isn't linked yet.
  const isUnlinked = isBeingLinked || kind === USER_TYPE.LOYALTY_USER || kind === USER_TYPE.TARNEX_USER;

  return (
    <ScrollScreen
      header={{
        headerTitle: 'Kestrova Rewards',
        accessibilityRole: 'header',
        isModal,
        onBackPress: navigation.goBack,
        rightButton: null,
      }}
      isCovered={useIsCovered(isBusy)}
    >
      {isUnlinked && (
        <>
          <CreditsCard />
          {isBeingLinked ? <Body style={styles.note}>{LINKING}</Body> : <LinkRewardsCard />}
        </>
      )}
      {/* Without the account's data, "No Expiring Rewards." could be wrong. */}
      {!isUnlinked && !account.rewardsId && !isBusy && (
        <ErrorStateView onRetry={tryAgain} style={styles.failure} />
      )}
      {!isUnlinked && !!account.rewardsId && (
        <>
          <CreditsCard />
          <RewardsScanCard
            balance={account.rewardBalance}
            barcodeText={account.rewardsId}
            firstName={firstName ?? ''}
            lastName={lastName ?? ''}
            isModal={isModal}
          />
          <ExpiringRewards
            rewardAmount={formatPrice(account.nextRewardExpAmount) ?? ''}
            rewardDate={account.nextRewardExpDate ?? ''}
            creditsAmount={account.nextCredExpAmount}
            creditsDate={account.nextCredExpDate ?? ''}
            handleRewardsActivity={() => navigation.navigate('RewardsActivity', { isModal })}
          />
        </>
      )}
      <AboutProgram />
    </ScrollScreen>
  );
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: 16, paddingBottom: 16, textAlign: 'center' },
  failure: { paddingTop: 32, paddingBottom: 32 },
});
