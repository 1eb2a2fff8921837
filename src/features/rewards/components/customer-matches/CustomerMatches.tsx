import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Loader } from '@/design-system';
import type { CustomerMatch } from '../../api/customerLookup';
import { CustomerMatchInfo, getMatchKey } from './CustomerMatchInfo';

interface CustomerMatchesProps {
  displayedCustomerMatches: CustomerMatch[];
  selectedCustomerMatch?: CustomerMatch | null;
  onSelectCustomerMatch: (match: CustomerMatch) => void;
  /** On all pages. */
  totalMatchCount: number;
  /** Loads the next page. The parent adds it to `displayedCustomerMatches`. */
  fetchMoreMatches: () => void;
  isFetchingMore?: boolean;
  /** Shown above the matches. It scrolls with them: with large text it would leave no room for the list. */
  children?: ReactNode;
}

/** Lists the rewards accounts that a search has found. */
export function CustomerMatches({
  displayedCustomerMatches: matches,
  selectedCustomerMatch,
  onSelectCustomerMatch,
  totalMatchCount,
  fetchMoreMatches,
  isFetchingMore = false,
  children,
}: CustomerMatchesProps) {
  return (
    <FlatList
      testID="customer-matches"
      role="radiogroup"
      data={matches}
      extraData={selectedCustomerMatch}
      keyExtractor={(match, index) => getMatchKey(match) || String(index)}
      renderItem={({ item }) => (
        <CustomerMatchInfo
          customerMatch={item}
          selectedCustomerMatch={selectedCustomerMatch}
          onSelectCustomerMatch={onSelectCustomerMatch}
          multipleMatches={matches.length > 1}
        />
      )}
      ListHeaderComponent={children ? <View style={styles.top}>{children}</View> : null}
      onEndReachedThreshold={0.5}
      onEndReached={() => {
        if (totalMatchCount > matches.length) fetchMoreMatches();
      }}
      ListFooterComponent={isFetchingMore ? <Loader /> : null}
    />
  );
}

const styles = StyleSheet.create({ top: { gap: 16 } });
