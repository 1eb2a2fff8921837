import { useState } from 'react';
import { SCREENS } from '@/analytics/screens/screens';
import { useReportScreen } from '@/analytics/screens/useReportScreen';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { ListFilters } from '@/components/kv-mobile-components/lists/ListFilters';
import { ListScreen } from '@/components/kv-mobile-components/lists/ListScreen';
import { createServiceHistoryDateFilter, toDateRange } from '@/core/dateFilters';
import { fetchUserActivityRewards } from '../../api/rewardsActivity';
import { loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { orderHistoryFilters } from '@/features/orders/state/orderFilters';
import type { AccountRoutes, InnerScreenProps } from '@/navigation/routes';
import { RewardsActivityEmptyState } from './RewardsActivityEmptyState';
import { RewardsActivityListItem } from './RewardsActivityListItem';
import { RewardsCreditsBalance } from './RewardsCreditsBalance';

type RewardsActivityScreenProps = InnerScreenProps<AccountRoutes, 'RewardsActivity'>;

/** Lists how each purchase changed the customer's credits and rewards. */
export function RewardsActivityScreen({ navigation }: RewardsActivityScreenProps) {
  const {
    rewardsId,
    rewardBalance = 0,
    currentNumberOfCredits,
    creditsPerReward = 0,
  } = useAppSelector(loyaltyAccountSelector) ?? {};
  const dateFilters = createServiceHistoryDateFilter('2000');
  const [period, setPeriod] = useState(dateFilters[0]!.value);
  const [type, setType] = useState<string>('');

  useReportScreen(SCREENS.KVRewardsActivityScreen, { rewardBalance });

  const {
    data: lines,
    loading,
    refetch,
  } = useFetch({
    queryFn: () =>
      fetchUserActivityRewards(rewardsId ?? '', {
        ...toDateRange(period),
        ...(type && { order_type: type }),
      }),
    // A changed balance means that there is new activity to load.
    watch: `${rewardsId} ${period} ${type} ${rewardBalance} ${currentNumberOfCredits}`,
    enabled: !!rewardsId,
  });

  let empty = null;
  if (lines === null) empty = <ErrorStateView onRetry={() => void refetch()} />;
  // `lines` is undefined until the first answer.
  else if (lines || !rewardsId) empty = <RewardsActivityEmptyState />;

  return (
    <ListScreen
      title="Rewards Activity"
      help={{
        'aria-label': 'Rewards support',
        onPress: () => navigation.navigate('RewardsActivityInfoBottomSheet'),
      }}
      top={
        <>
          <RewardsCreditsBalance
            credits={currentNumberOfCredits}
            rewardBalance={String(rewardBalance)}
            creditsPerReward={String(creditsPerReward)}
          />
          <ListFilters
            filters={[
              { label: 'Date', options: dateFilters, chosen: period, onChoose: setPeriod },
              { label: 'Purchase Type', options: orderHistoryFilters, chosen: type, onChoose: setType },
            ]}
          />
        </>
      }
      isCovered={loading}
      testID="rewards-activity"
      data={lines ?? []}
      keyExtractor={({ transactionNumber }, index) => `${transactionNumber} ${index}`}
      renderItem={({ item }) => (
        <RewardsActivityListItem
          reward={item}
          onPress={(reward) => navigation.navigate('RewardsActivitySummary', { reward, isModal: false })}
        />
      )}
      ListEmptyComponent={empty}
    />
  );
}
