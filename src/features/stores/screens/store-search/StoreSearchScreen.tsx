/*
 * Lets the customer search for stores and choose the preferred one. `useStoreSearch` holds the
 * results, the marked store and the search text, and the screen combines them with the preferred
 * store from the app's state into the sections of one list. Pressing a row's radio button only
 * marks a store; the choice takes effect when DONE hands it to `selectStore`. While there are no
 * results to choose from, the list's footer explains why: a search is running, none was made, or
 * it found nothing or failed.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { getSystemBarHeight } from '@/components/kv-mobile-components/header/headerHeights';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import { CustomIndicator } from '@/components/kv-mobile-components/loading/CustomIndicator';
import { ModalStatusBar } from '@/components/kv-mobile-components/modal/ModalStatusBar';
import { StickyBottom } from '@/components/kv-mobile-components/modal/StickyBottom';
import { Title } from '@/components/kv-mobile-components/typography';
import { useIsCustomerLoading } from '@/core/session/useIsCustomerLoading';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system/button/Button';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { StoreSearchRoutes } from '@/navigation/routes';
import { announce } from '@/platform/screen-reader';
import { StoreCell } from '../../components/StoreCell';
import { StoresSearchEmptyView } from '../../components/StoresSearchEmptyView';
import type { StoreRecord } from '../../state/storeRecords';
import { getPreferredStore } from '../../state/storesSlice';
import { useSelectStore } from '../useSelectStore';
import { getOwnStore, getSections, getShownStores, YOUR_STORE } from './sections';
import { StoreMenu } from './StoreMenu';
import { StoreSearchBar } from './StoreSearchBar';
import type { SearchFailure } from './searchStores';
import { useStoreSearch } from './useStoreSearch';

const searchInitialMessage = 'Select a store to see pricing and\n availability.';
/**
 * Used when a search ends without stores and without a failure, as `searchByText` does when the
 * service rejects an unknown place.
 */
const searchNoResultsMessage =
  "\n  Sorry, we couldn't find any stores \n  location based on your search. Please \n  try again or use your location";

/**
 * `wasSearched` is true even for an empty list, because only `undefined` means that no search has
 * been made.
 */
function NoStores({ wasSearched, failure }: { wasSearched: boolean; failure?: SearchFailure }) {
  if (!wasSearched)
    return <StoresSearchEmptyView icon={KVIconList.location} message={searchInitialMessage} />;
  // A failure has a `retry` only if another try may help. With it, the title speaks of an error
  // and the view gets the retry action; without it, the failure's own message appears under "No
  // Results".
  const title = failure?.retry ? 'Something Went Wrong' : 'No Results';
  const message = failure?.message ?? searchNoResultsMessage;
  return (
    <StoresSearchEmptyView
      icon={KVIconList.locationOff}
      title={title}
      message={message}
      onRetry={failure?.retry}
    />
  );
}

/**
 * A single line keeps the sticky header at the same height however long the title is.
 */
const SectionHeader = ({ title }: { title: string }) => (
  <View style={styles.section}>
    <Title size={4} role="heading" numberOfLines={1}>
      {title}
    </Title>
  </View>
);

/** The list for choosing the preferred store, whose prices and stock the customer sees. */
export function StoreSearchScreen({ navigation }: StackScreenProps<StoreSearchRoutes, 'StoreSearch'>) {
  const preferredStore = useAppSelector(getPreferredStore);
  const search = useStoreSearch();
  const { selectedStore, setSelectedStore, searchText } = search;
  // A link may open the list before the preferred store has loaded.
  const isStarting = useIsCustomerLoading() && !preferredStore && !search.stores && !search.failure;
  // Waiting for the customer's data counts as searching, so the list shows the indicator and not
  // the invitation to search. The preferred store, a list of results or a failure ends this wait.
  const isSearching = search.isSearching || isStarting;
  const { selectStore, busyStore } = useSelectStore(navigation);
  // The store whose menu is open. `undefined` means closed, and the menu is mounted only while a
  // store is set.
  const [menuStore, setMenuStore] = useState<StoreRecord>();
  // The measured height of the DONE panel, which the list gets as its bottom margin: a panel of 80
  // ends the list 80 higher, so the last row isn't covered. It is 0 until the first layout.
  const [panelHeight, setPanelHeight] = useState(0);

  // Each of these steps needs the result of the one before. They are worked out anew on each
  // render, so the sections can't fall behind the search or the preferred store.
  const ownStore = getOwnStore(search.stores, preferredStore);
  const shownStores = getShownStores(search.stores, ownStore);
  // Gates the DONE panel, the list's bottom margin and the announcement, and its opposite gates
  // the empty view, so the panel and the empty view don't appear together.
  const hasDone = !isSearching && shownStores.length > 0;
  const sections = getSections(ownStore, shownStores, searchText);
  // Becomes `false` while a search runs. A second search that ends with the same title therefore
  // still changes the value twice, and the effect announces the result again.
  const resultTitle = hasDone && sections.at(-1)?.title;
  useEffect(() => {
    if (resultTitle) announce(resultTitle);
  }, [resultTitle]);
  // Without a marked store, DONE just leaves the screen and the preferred store stays as it was.
  const onDoneButtonPress = () =>
    selectedStore ? selectStore(selectedStore, searchText) : leaveScreen(navigation);

  // `keyboardShouldPersistTaps` lets a tap on a row's button work while the keyboard is open; by
  // default, the first tap would only close the keyboard. The customer's own store has no radio
  // button, as it is already the preferred one.
  return (
    <View style={styles.screen}>
      <ModalStatusBar />
      <HeaderIcon
        icon={KVIconList.closeAndroid}
        size={24}
        testID="close-button"
        aria-label="Close"
        onPress={navigation.goBack}
        style={styles.close}
      />
      <View style={styles.top}>
        <Title size={3} role="heading">
          {preferredStore ? 'Change Store' : 'Select A Store'}
        </Title>
        <StoreSearchBar onStartSearch={search.onStartSearch} />
      </View>
      <SectionList
        testID="store-list"
        role="radiogroup"
        sections={sections}
        keyExtractor={({ storeNum }) => storeNum}
        stickySectionHeadersEnabled
        keyboardShouldPersistTaps="handled"
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        renderItem={({ item, section }) => (
          <StoreCell
            store={item}
            shouldShowRadioButton={section.title !== YOUR_STORE}
            isRadioButtonActive={selectedStore?.storeNum === item.storeNum}
            onPressRadioButton={() => setSelectedStore(item)}
            onMenuPress={() => setMenuStore(item)}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={
          <>
            {isSearching && <CustomIndicator style={styles.indicator} />}
            {!isSearching && !hasDone && preferredStore && <View style={styles.band} />}
            {!isSearching && !hasDone && <NoStores wasSearched={!!search.stores} failure={search.failure} />}
          </>
        }
        style={hasDone && { marginBottom: panelHeight }}
      />
      {hasDone && (
        <StickyBottom wrapperOnLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}>
          <Button size="large" loading={!!busyStore} onPress={onDoneButtonPress}>
            DONE
          </Button>
        </StickyBottom>
      )}
      {menuStore && (
        <StoreMenu store={menuStore} navigation={navigation} onClose={() => setMenuStore(undefined)} />
      )}
    </View>
  );
}

/**
 * May stand below the screen that uses it, because the screen reads it only when it renders, after
 * the whole module has run.
 */
const Separator = () => <View style={styles.separator} />;

/**
 * Section headers stick to the top while rows scroll beneath them, so `section` needs an opaque
 * background.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  close: { alignSelf: 'flex-start', justifyContent: 'center', height: getSystemBarHeight() },
  top: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  section: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray2,
    backgroundColor: colors.gray1,
  },
  separator: { height: StyleSheet.hairlineWidth, marginLeft: 16, backgroundColor: colors.gray2 },
  band: { height: 8, backgroundColor: colors.gray1 },
  indicator: { marginVertical: 40 },
});
