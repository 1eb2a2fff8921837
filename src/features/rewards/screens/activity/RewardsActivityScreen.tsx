import type { CompositeScreenProps } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { HelpButton } from '@/components/kv-mobile-components/header/HelpButton';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import {
  interpolatedAnimationHandler,
  StickyHeader,
} from '@/components/kv-mobile-components/sticky-header/StickyHeader';
import { Title } from '@/components/kv-mobile-components/typography';
import { toDateRange } from '@/core/days';
import { orderHistoryFilters } from '@/core/session/accountTexts';
import { fetchUserActivityRewards } from '@/core/session/sessionApi';
import { useRewardsOnReturn } from '@/core/session/useRewardsOnReturn';
import { loyaltyAccountSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { createServiceHistoryDateFilter } from '@/features/garage/state/createServiceHistoryDateFilter';
import type { AccountRoutes, RootRoutes } from '@/navigation/routes';
import { RewardsActivityEmptyState } from './RewardsActivityEmptyState';
import { RewardsActivityFilters } from './RewardsActivityFilters';
import { RewardsActivityListItem } from './RewardsActivityListItem';
import { RewardsCreditsBalance } from './RewardsCreditsBalance';

type RewardsActivityScreenProps = CompositeScreenProps<
  StackScreenProps<AccountRoutes, 'RewardsActivity'>,
  StackScreenProps<RootRoutes>
>;

/** Every purchase with what it has earned and what it was paid with. */
export function RewardsActivityScreen({ navigation }: RewardsActivityScreenProps) {
  const {
    rewardsId,
    rewardBalance = 0,
    currentNumberOfCredits,
    creditsPerReward = 0,
  } = useAppSelector(loyaltyAccountSelector) ?? {};
  const [dateIndex, setDateIndex] = useState(0);
  const [purchaseTypeIndex, setPurchaseTypeIndex] = useState(0);
  const scrolled = useSharedValue(0);
  useRewardsOnReturn();
  const dateFilters = createServiceHistoryDateFilter('2000');
  const period = dateFilters[dateIndex]?.value ?? '';
  const type = orderHistoryFilters[purchaseTypeIndex]?.value;

  const reportView = useEffectEvent(
    () => void trackScreen(SCREENS.KVRewardsActivityScreen, { rewardBalance }),
  );
  useEffect(() => reportView(), []);

  const { data: lines, loading } = useFetch({
    queryFn: () =>
      fetchUserActivityRewards(rewardsId ?? '', {
        ...toDateRange(period),
        ...(type && { order_type: type }),
      }),
    // What changes the balance has a line of its own.
    watch: `${rewardsId} ${period} ${type} ${rewardBalance} ${currentNumberOfCredits}`,
    enabled: !!rewardsId,
  });

  return (
    <View style={styles.screen}>
      <StickyHeader
        headerTitle="Rewards Activity"
        accessibilityRole="header"
        onBackPress={navigation.goBack}
        rightButton={
          <HelpButton
            aria-label="Rewards support"
            onPress={() => navigation.navigate('RewardsActivityInfoBottomSheet')}
          />
        }
        animationValue={scrolled}
      />
      <View style={styles.page}>
        <FlatList
          testID="rewards-activity"
          data={lines ?? []}
          keyExtractor={({ transactionNumber }, index) => `${transactionNumber} ${index}`}
          renderItem={({ item }) => (
            <RewardsActivityListItem
              reward={item}
              onPress={(reward) => navigation.navigate('RewardsActivitySummary', { reward, isModal: false })}
            />
          )}
          ListHeaderComponent={
            <View style={styles.top}>
              <Title size={3} role="heading">
                Rewards Activity
              </Title>
              <RewardsCreditsBalance
                credits={currentNumberOfCredits}
                rewardBalance={String(rewardBalance)}
                creditsPerReward={String(creditsPerReward)}
              />
              <RewardsActivityFilters
                dateIndex={dateIndex}
                dateFilters={dateFilters}
                onDateSelect={setDateIndex}
                purchaseTypeIndex={purchaseTypeIndex}
                onFilterSelect={setPurchaseTypeIndex}
              />
            </View>
          }
          // Nothing was found only once it was looked for.
          ListEmptyComponent={lines || !rewardsId ? RewardsActivityEmptyState : null}
          onScroll={interpolatedAnimationHandler(scrolled)}
          scrollEventThrottle={16}
        />
        <Loading isLoading={loading} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  page: { flex: 1 },
  top: { gap: 16, padding: 16 },
});
