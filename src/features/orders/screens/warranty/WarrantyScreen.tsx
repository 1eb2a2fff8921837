import type { CompositeScreenProps } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { parseWarrantyData } from '@/analytics/payloads/warrantyPayload';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { HelpButton } from '@/components/kv-mobile-components/header/HelpButton';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import {
  interpolatedAnimationHandler,
  StickyHeader,
} from '@/components/kv-mobile-components/sticky-header/StickyHeader';
import { getWarrantyV2Enabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import type { AccountRoutes, RootRoutes } from '@/navigation/routes';
import { RefreshControl } from '@/platform/refresh-control';
import { getAllWarranties } from '../../api/getAllWarranties';
import { searchWarranties } from '../../state/warrantyTexts';
import { trackWarrantyAnalytics } from './trackWarrantyAnalytics';
import { useSearch } from './useSearch';
import { WarrantyCard } from './WarrantyCard';
import { WarrantyEmptyState } from './WarrantyEmptyState';
import { WarrantyScreenHeader } from './WarrantyScreenHeader';
import { WarrantySkeletonLoader } from './WarrantySkeletonLoader';

type WarrantyScreenProps = CompositeScreenProps<
  StackScreenProps<AccountRoutes, 'Warranty'>,
  StackScreenProps<RootRoutes>
>;

/** The warranties of all parts that the customer has bought. */
export function WarrantyScreen({ navigation }: WarrantyScreenProps) {
  const scrolled = useSharedValue(0);
  const isV2 = useAppSelector(getWarrantyV2Enabled);
  const { data, loading, error, refetch } = useFetch({ queryFn: getAllWarranties });
  const { results, searchQuery, setSearchQuery } = useSearch({
    searchList: data,
    searchOn: searchWarranties,
    onResultsSet: trackWarrantyAnalytics,
  });
  useEffect(() => {
    if (data) void trackScreen(SCREENS.WarrantyScreen, parseWarrantyData(data));
  }, [data]);
  const isLoading = loading || (!data && !error);

  return (
    <View style={styles.screen}>
      <StickyHeader
        headerTitle="My Warranties"
        accessibilityRole="header"
        onBackPress={navigation.goBack}
        rightButton={
          <HelpButton
            aria-label="questions or concerns"
            onPress={() => navigation.navigate('ContactUsBottomSheet')}
          />
        }
        animationValue={scrolled}
      />
      {isLoading ? (
        <>
          <WarrantyScreenHeader loading />
          <WarrantySkeletonLoader />
        </>
      ) : (
        <FlatList
          testID="warranties"
          data={results}
          keyExtractor={({ warrantyRegistrationId, warrantyCustomerId, sequenceId }) =>
            isV2 ? String(warrantyRegistrationId) : `${warrantyCustomerId}-${sequenceId}`
          }
          renderItem={({ item }) => (
            <WarrantyCard
              warranty={item}
              onPress={() => navigation.navigate('WarrantyDetails', { warranty: item })}
            />
          )}
          ListHeaderComponent={
            <WarrantyScreenHeader
              warrantyCount={data && results.length}
              searchQuery={searchQuery}
              setSearchQuery={setSearchQuery}
            />
          }
          ListEmptyComponent={data ? WarrantyEmptyState : <ErrorStateView onRetry={() => void refetch()} />}
          keyboardShouldPersistTaps="handled"
          refreshControl={<RefreshControl refreshing={loading} onRefresh={() => void refetch()} />}
          onScroll={interpolatedAnimationHandler(scrolled)}
          scrollEventThrottle={16}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.white } });
