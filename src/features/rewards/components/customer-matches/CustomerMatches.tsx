import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Loader } from '@/design-system';
import type { CustomerMatch } from '../../api/customerLookup';
import { CustomerMatchInfo, getMatchKey } from './CustomerMatchInfo';

interface CustomerMatchesProps {
  displayedCustomerMatches: CustomerMatch[];
  selectedCustomerMatch?: CustomerMatch | null;
  onSelectCustomerMatch: (match: CustomerMatch) => void;
  /** Of all pages. */
  totalMatchCount: number;
  /** Asks for the next page. The owner adds its matches to those displayed. */
  fetchMoreMatches: () => void;
  isFetchingMore?: boolean;
  /** What is said above them. It scrolls along: with large texts it would leave them no room. */
  children?: ReactNode;
}

/** The rewards accounts that a search has found. */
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
