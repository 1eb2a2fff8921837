/*
 * Lists the customer's preferred store and, below it, nearby stores that carry a given product.
 * The product comes from the route and the preferred store from the Redux state; the store number
 * and SKU go to useSearchNearbyStores, which returns the stores, the loading flag, the error and a
 * retry function. Choosing a nearby store goes through useSelectStore. Loading, failure and an
 * empty result are shown in the list's footer, so the product and the preferred store stay visible
 * above them.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import { CustomIndicator } from '@/components/kv-mobile-components/loading/CustomIndicator';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { Title } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import type { StoreSearchRoutes } from '@/navigation/routes';
import { useOnReconnect } from '@/platform/network-state/useOnReconnect';
import { StoresSearchEmptyView } from '../../components/StoresSearchEmptyView';
import { getPreferredStore } from '../../state/storesSlice';
import { useSelectStore } from '../useSelectStore';
import { CheckNearbyStoresItem, ItemSeparator, PartItem, YourStore } from './rows';
import { useSearchNearbyStores } from './useSearchNearbyStores';

/**
 * Serves as heading and as marker: renderItem compares the section's title with it to choose the
 * kind of row, so both uses must share this constant.
 */
const YOUR_STORE = 'Your Store';

/**
 * These headers stick to the top while rows scroll beneath them, which is why their style needs an
 * opaque background.
 */
const SectionHeader = ({ title }: { title: string }) => (
  <View style={styles.section}>
    <Title size={5} role="heading">
      {title}
    </Title>
  </View>
);

/** The nearby stores that have a product. */
export function NearbyStoresScreen({
  navigation,
  route,
}: StackScreenProps<StoreSearchRoutes, 'NearbyStores'>) {
  const { productInfo } = route.params;
  const preferredStore = useAppSelector(getPreferredStore);
  // The store number is undefined while no store is preferred, because the hook has to be called
  // before the check further down.
  const { nearbyStores, isFetching, errorText, retry } = useSearchNearbyStores(
    preferredStore?.storeNum,
    productInfo.skuNumber,
  );
  // Searches again after the connection comes back, but just when the last search left an error,
  // so a good result isn't fetched twice.
  useOnReconnect(() => {
    if (errorText) retry();
  });
  // The busy store is compared with a row's item by identity, so it has to be the very object from
  // the list and not a copy.
  const { selectStore, busyStore } = useSelectStore(navigation);
  const { bottom } = useSafeAreaInsets();
  // Has to stay below the hooks, since React needs the same hooks to run in the same order on each
  // render.
  if (!preferredStore) return null;

  // Dropping empty sections keeps the second heading from standing above nothing. With no nearby
  // stores, the list holds the preferred store alone, and the footer explains why.
  const sections = [
    { title: YOUR_STORE, data: [preferredStore] },
    { title: 'Nearby stores with available item', data: nearbyStores },
  ].filter(({ data }) => data.length > 0);

  // At most one footer state shows at a time. A running search shows the indicator and hides an
  // earlier error; an error comes with a retry link; "No Results" needs a finished search, no
  // error and no nearby store. It tests nearbyStores because the list itself still holds the
  // preferred store.
  return (
    <View style={styles.screen}>
      <ModalToolbar
        backIcon={KVIconList.closeAndroid}
        backButtonAccessibilityLabel="Close"
        onBack={navigation.goBack}
      />
      <SectionList
        testID="check-nearby-stores-list"
        sections={sections}
        keyExtractor={({ storeNum }) => storeNum}
        stickySectionHeadersEnabled
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
        ListHeaderComponent={<PartItem {...productInfo} />}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        renderItem={({ item, section }) =>
          section.title === YOUR_STORE ? (
            <YourStore store={item} />
          ) : (
            <CheckNearbyStoresItem
              store={item}
              isBusy={busyStore === item}
              onSelect={() => selectStore(item)}
            />
          )
        }
        ItemSeparatorComponent={ItemSeparator}
        ListFooterComponent={
          <>
            {isFetching && <CustomIndicator style={styles.indicator} />}
            {!isFetching && errorText && (
              <StoresSearchEmptyView
                icon={KVIconList.locationOff}
                title="Something Went Wrong"
                message={errorText}
                onRetry={retry}
              />
            )}
            {!isFetching && !errorText && nearbyStores.length === 0 && (
              <StoresSearchEmptyView
                icon={KVIconList.locationOff}
                title="No Results"
                message="Sorry, we could not find any stores"
              />
            )}
          </>
        }
      />
    </View>
  );
}

/**
 * The content may grow to fill the screen when there are few rows, and the safe-area inset added
 * in render keeps the last one clear of the bottom edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  section: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray1,
    backgroundColor: colors.white,
  },
  indicator: { marginVertical: 40 },
});
