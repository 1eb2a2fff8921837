import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProductFindingMethod, ProductFindingMethodLocation } from '@/analytics/payloads/productFinding';
import { SCREENS } from '@/analytics/screens/screens';
import { useReportScreen } from '@/analytics/screens/useReportScreen';
import { colors } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { LOADING_TAGS } from '@/core/constants';
import { useIsLoading } from '@/core/store/hooks';
import type { RootRoutes } from '@/navigation/routes';
import { openKeyboard } from '@/platform/keyboard';
import { getMostPopularSearch } from '../../api/suggestionsApi';
import { Search } from '../../components/Search';
import { SearchSection } from '../../components/SearchSection';
import type { SearchOrigin } from '../../state/searchRecords';
import { ScanToSearch } from './ScanToSearch';
import { SuggestionRow } from './SuggestionRow';
import { useRecentlySearch } from './useRecentlySearch';
import { useSearch } from './useSearch';
import { useSuggestions } from './useSuggestions';

export type SearchScreenProps = StackScreenProps<RootRoutes, 'SearchModal'>;

const typed: SearchOrigin = {
  productFindingMethod: ProductFindingMethod.TypeToSearch,
  productFindingMethodLocation: ProductFindingMethodLocation.TypeToSearch,
};
const recent: SearchOrigin = { ...typed, searchType: 'Recently Searched' };
const popular: SearchOrigin = {
  searchType: 'Most Popular Search',
  productFindingMethod: ProductFindingMethod.MostPopularSearch,
  productFindingMethodLocation: ProductFindingMethodLocation.MostPopularSearch,
};

/** The search screen, with suggestions, recent and popular searches, and the scanner. */
export function SearchScreen(props: SearchScreenProps) {
  const { navigation, route } = props;
  const { searchText: textToSearch = '', searchTerm = '', currentTab } = route.params ?? {};
  const [text, setText] = useState(textToSearch || searchTerm);
  const field = useRef<TextInput>(null);
  const [mostPopular, setMostPopular] = useState<readonly string[]>([]);
  const { suggestions, suggestFor, clearSuggestions } = useSuggestions();
  const [recentTerms, addTerm, clearTerms, removeTerm] = useRecentlySearch();
  const { isSearching, search } = useSearch(props);
  const isRefreshing = useIsLoading(LOADING_TAGS.SESSION_REFRESH);
  const { top } = useSafeAreaInsets();

  const changeText = (next: string) => {
    setText(next);
    suggestFor(next);
  };
  const submit = (text: string, origin?: SearchOrigin) => {
    const term = text.trim();
    if (!term) return;
    void addTerm(term);
    void search(term, origin);
  };

  useReportScreen(SCREENS.SearchScreen);
  useEffect(() => {
    void getMostPopularSearch().then((result) => setMostPopular(result.mostPopular));
    if (textToSearch) {
      submit(textToSearch);
      navigation.setParams({ searchText: '' });
    } else suggestFor(searchTerm);
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- the route's parameters only matter at the start
  }, []);

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <Search
        ref={field}
        searchText={text}
        onChangeSearchText={changeText}
        onSubmitEditing={(term) => submit(term, typed)}
        inputAccessoryViewID="searchNativeId"
        style={styles.field}
      />
      <ScrollView
        keyboardShouldPersistTaps="always"
        style={styles.list}
        contentContainerStyle={styles.content}
      >
        {text !== '' &&
          suggestions.map((suggestion) => (
            <SuggestionRow
              key={suggestion}
              suggestion={suggestion}
              typedText={text}
              onPress={() => submit(suggestion, typed)}
              onFill={() => {
                clearSuggestions();
                changeText(suggestion);
                openKeyboard(field.current);
              }}
            />
          ))}
        {text === '' && recentTerms.length > 0 && (
          <SearchSection
            title="Recently Searched"
            data={recentTerms}
            onPress={(term) => submit(term, recent)}
            handleClearSearchHistory={() => void clearTerms()}
            handleClearSearchHistoryItem={(term) => void removeTerm(term)}
          />
        )}
        {text === '' && mostPopular.length > 0 && (
          <SearchSection
            title="Most Popular Searches"
            data={mostPopular}
            onPress={(term) => submit(term, popular)}
          />
        )}
      </ScrollView>
      <ScanToSearch onScan={() => navigation.navigate('BarcodeScannerModal', { currentTab })} />
      <Loading isLoading={isSearching || isRefreshing} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  field: { marginTop: 8, marginHorizontal: 16 },
  list: { flex: 1, marginTop: 8 },
  content: { paddingBottom: 16 },
});
