/*
 * Shows the customer's saved parts in a scrolling list with paging, pull to refresh, and separate
 * empty and error states. Everything shown comes from the store: dispatching
 * `fetchSaveForLaterItems` starts a load, and the selectors bring the items, errors and loading
 * tags back. The first page is fetched for logged-in customers only, and again when the login or
 * the store changes. Later pages are requested as the end of the list comes near.
 */
import { useCallback, useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREENS, trackScreen } from '@/analytics';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { useReportEachVisit } from '@/analytics/screens/useReportEachVisit';
import { colors } from '@/components/kv-mobile-components';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { LOADING_TAGS, SAVED_LIST_ERROR } from '@/core/constants';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useAppDispatch, useAppSelector, useIsLoading } from '@/core/store/hooks';
import { Loader } from '@/design-system';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { useOnReturn } from '@/navigation/useOnReturn';
import { RefreshControl } from '@/platform/refresh-control';
import { announce } from '@/platform/screen-reader';
import { SAVE_FOR_LATER_BATCH_SIZE } from '../../api/sflService';
import { saveForLaterSelector } from '../../state/saveForLaterSlice';
import { fetchSaveForLaterItems } from '../../state/saveForLaterThunks';
import { createSaveForLaterAnalyticsData } from '../../state/trackSaveForLater';
import { SaveForLaterEmptyScreen } from './SaveForLaterEmptyScreen';
import { SaveForLaterItem } from './SaveForLaterItem';

/**
 * Defined outside the screen so that its identity is stable. A component created during render
 * would be a new type each time, and every separator would mount again.
 */
const Gap = () => <View style={styles.gap} />;

export function SaveForLaterScreen() {
  const dispatch = useAppDispatch();
  const { count, items } = useAppSelector(saveForLaterSelector);
  const isLoggedIn = useAppSelector(isUserLoggedSelector);
  const storeId = useAppSelector(getStoreId);
  // An error stays relevant only while there is nothing to show, so this is checked together with
  // the item count below.
  const hasFailed = useAppSelector((state) => state.errors.some(({ id }) => id === SAVED_LIST_ERROR));
  const isBusy = useIsLoading(LOADING_TAGS.SAVE_FOR_LATER);
  const isRemoving = useIsLoading(LOADING_TAGS.SAVE_FOR_LATER_DELETE);
  const isAppending = useIsLoading(LOADING_TAGS.SAVE_FOR_LATER_APPEND);
  const [runOne, refreshing] = useOneAtATime();
  // During a pull to refresh the list shows its own spinner, so the overlay is held back. A
  // removal covers the screen even then.
  const isCovered = useIsCovered((isBusy && !refreshing) || isRemoving, true);
  const { bottom } = useSafeAreaInsets();
  const { addMonetateEvent } = useTrackMonetateEvent();

  // Memoized because the effect below depends on it. A new function on each render would fetch on
  // each render.
  const fetchFirstPage = useCallback(() => dispatch(fetchSaveForLaterItems()), [dispatch]);
  // Another store may have items that were unavailable.
  useEffect(() => {
    if (isLoggedIn) void fetchFirstPage();
  }, [fetchFirstPage, isLoggedIn, storeId]);
  // Prices and stock may be out of date. After the first page, a refresh would lose the customer's place in the list.
  useOnReturn(() => {
    // Once a second page is loaded, `items` is longer than one batch and this reload is skipped.
    if (isLoggedIn && items.length <= SAVE_FOR_LATER_BATCH_SIZE)
      void dispatch(fetchSaveForLaterItems(1, false));
  });

  // An empty list passes `false` instead of an array, so there are no items to report yet.
  useReportEachVisit(items.length > 0 && items, (savedItems) => {
    void trackScreen(SCREENS.SaveForLaterScreen, createSaveForLaterAnalyticsData(savedItems), (view) =>
      addMonetateEvent(view, true),
    );
  });

  // `runOne` also supplies `refreshing`, which drives the spinner and holds back the overlay.
  const refresh = () =>
    runOne(() => {
      announce('Refreshing Save for Later items');
      return fetchFirstPage();
    });

  const loadMore = () => {
    // Nothing is requested once all `count` items are loaded. The next page follows from the
    // number loaded: if a batch were 10, then 20 items would give 20 / 10 + 1 = page 3.
    if (count > items.length)
      void dispatch(fetchSaveForLaterItems(Math.ceil(items.length / SAVE_FOR_LATER_BATCH_SIZE) + 1));
  };

  // A failure with items already loaded leaves the list in place. Only an empty list gives way to
  // the retry view.
  if (hasFailed && items.length === 0) return <ErrorStateView onRetry={fetchFirstPage} />;
  // The empty screen needs both a zero count and no items, so a positive count whose items haven't
  // arrived still renders the list.
  return (
    <View style={styles.screen}>
      {count === 0 && items.length === 0 ? (
        <SaveForLaterEmptyScreen />
      ) : (
        <FlatList
          data={items}
          keyExtractor={({ skuId }) => skuId}
          renderItem={({ item }) => <SaveForLaterItem item={item} addMonetateEvent={addMonetateEvent} />}
          ItemSeparatorComponent={Gap}
          initialNumToRender={6}
          onEndReachedThreshold={0.7}
          onEndReached={loadMore}
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => void refresh()} />}
          ListFooterComponent={isAppending ? <Loader /> : null}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
        />
      )}
      <Loading isLoading={isCovered} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingTop: 16 },
  gap: { height: 16 },
});
