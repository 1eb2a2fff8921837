/*
 * Shows the search box and the number of records above the list, or two grey bars while loading.
 * The query lives in the parent: each keystroke goes up through `setSearchQuery` and comes back as
 * `searchQuery`. The count sits in a polite live region, so a screen reader announces a new number
 * without cutting off other speech.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { Body } from '@/components/kv-mobile-components/typography';
import { Search } from '@/features/search/components/Search';

interface WarrantyScreenHeaderProps {
  /**
   * The search box is unmounted while this is true, but its text survives in the parent.
   */
  loading: boolean;
  /** Undefined if the warranties couldn't be loaded. */
  warrantyCount?: number;
  searchQuery: string;
  setSearchQuery: (query: string) => void;
}

/**
 * The count is compared with undefined because 0 must still show its message.
 */
export const WarrantyScreenHeader = ({
  loading,
  warrantyCount,
  searchQuery,
  setSearchQuery,
}: WarrantyScreenHeaderProps) =>
  loading ? (
    <>
      <SkeletonBar style={styles.search} />
      <SkeletonBar style={styles.count} />
    </>
  ) : (
    <>
      <Search
        searchText={searchQuery}
        onChangeSearchText={setSearchQuery}
        onSubmitEditing={Keyboard.dismiss}
        placeholderText="Item description, Vehicle, Purchase Date"
        autoFocus={false}
        fontSize={15}
      />
      {warrantyCount !== undefined && (
        <View aria-live="polite">
          <Body>{warrantyCount ? `${warrantyCount} Records` : 'No records Found'}</Body>
        </View>
      )}
    </>
  );

const styles = StyleSheet.create({ search: { height: 44 }, count: { width: 96, height: 20 } });
