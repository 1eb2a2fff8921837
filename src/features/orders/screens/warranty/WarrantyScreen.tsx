/*
 * Loads the warranties, narrows them by the search text and lists them as cards that open the
 * details. The fetched data goes through `useSearch`, whose results feed both the list and the
 * count in the header. Coming back to the screen, the retry button and a pull all call the same
 * `refetch`, but only the pull goes through `runOne`, which lets the loading state tell it from
 * the others.
 */
import { parseWarrantyData } from '@/analytics/payloads/warrantyPayload';
import { SCREENS } from '@/analytics/screens/screens';
import { useReportScreen } from '@/analytics/screens/useReportScreen';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { ListScreen } from '@/components/kv-mobile-components/lists/ListScreen';
import { getWarrantyV2Enabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import type { AccountRoutes, InnerScreenProps } from '@/navigation/routes';
import { useOnReturn } from '@/navigation/useOnReturn';
import { RefreshControl } from '@/platform/refresh-control';
import { getAllWarranties } from '../../api/getAllWarranties';
import { searchWarrantiesByAnyDate } from '../../state/warrantyTexts';
import { trackWarrantyAnalytics } from './trackWarrantyAnalytics';
import { useSearch } from './useSearch';
import { WarrantyCard } from './WarrantyCard';
import { WarrantyEmptyState } from './WarrantyEmptyState';
import { WarrantyScreenHeader } from './WarrantyScreenHeader';
import { WarrantySkeletonLoader } from './WarrantySkeletonLoader';

type WarrantyScreenProps = InnerScreenProps<AccountRoutes, 'Warranty'>;

export function WarrantyScreen({ navigation }: WarrantyScreenProps) {
  // Only decides how rows are keyed: by registration id, or else by customer and sequence id
  // joined, so that 12 and 3 give "12-3".
  const isV2 = useAppSelector(getWarrantyV2Enabled);
  const { data, loading, refetch } = useFetch({ queryFn: getAllWarranties });
  const [runOne, isRefreshing] = useOneAtATime();
  // Skeletons appear when there is nothing to show yet or the customer pulled to refresh. A
  // refetch on return has data and no pull, so the list stays visible while it runs.
  const isLoading = loading && (!data || isRefreshing);
  // There may be a new warranty, or one may have expired.
  useOnReturn(() => void refetch());
  // An emptied search box keeps every warranty, and missing data gives an empty array, so
  // `results` can be used without a check.
  const { results, searchQuery, setSearchQuery } = useSearch({
    searchList: data,
    searchOn: searchWarrantiesByAnyDate,
    onResultsSet: trackWarrantyAnalytics,
  });
  // Hooks can't be called conditionally, so an empty list stands in until there is data, and the
  // last argument tells whether there is any.
  useReportScreen(SCREENS.WarrantyScreen, parseWarrantyData(data ?? []), !!data);

  let empty = <WarrantyEmptyState />;
  // Loading has to be checked before missing data, because both hold during the first load and the
  // error view would show up then.
  if (isLoading) empty = <WarrantySkeletonLoader />;
  else if (!data) empty = <ErrorStateView onRetry={() => void refetch()} />;

  // The count stays undefined without data, so a failed load doesn't claim that there are no
  // records. `refreshing` is fixed at false because the skeletons already show the progress of a
  // pull.
  return (
    <ListScreen
      title="My Warranties"
      help={{
        'aria-label': 'questions or concerns',
        onPress: () => navigation.navigate('ContactUsBottomSheet'),
      }}
      top={
        <WarrantyScreenHeader
          loading={isLoading}
          warrantyCount={data && results.length}
          searchQuery={searchQuery}
          setSearchQuery={setSearchQuery}
        />
      }
      testID="warranties"
      data={isLoading ? [] : results}
      keyExtractor={({ warrantyRegistrationId, warrantyCustomerId, sequenceId }) =>
        isV2 ? String(warrantyRegistrationId) : `${warrantyCustomerId}-${sequenceId}`
      }
      renderItem={({ item }) => (
        <WarrantyCard
          warranty={item}
          onPress={() => navigation.navigate('WarrantyDetails', { warranty: item })}
        />
      )}
      ListEmptyComponent={empty}
      keyboardShouldPersistTaps="handled"
      refreshControl={
        <RefreshControl refreshing={false} enabled={!isLoading} onRefresh={() => void runOne(refetch)} />
      }
    />
  );
}
