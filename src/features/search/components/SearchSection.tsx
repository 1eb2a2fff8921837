import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, LinkButton } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { Body } from '@/components/kv-mobile-components/typography';
import { SearchSectionTitle } from './SearchSectionTitle';

interface SearchSectionProps {
  title: string;
  data: readonly string[];
  onPress: (term: string) => void;
  handleClearSearchHistory?: () => void;
  handleClearSearchHistoryItem?: (term: string) => void;
}

/** Terms to search for again. */
export const SearchSection = ({
  title,
  data,
  onPress,
  handleClearSearchHistory,
  handleClearSearchHistoryItem,
}: SearchSectionProps) => (
  <View style={styles.section}>
    <View style={styles.top}>
      <SearchSectionTitle title={title} />
      {handleClearSearchHistory && (
        <LinkButton
          title="Clear All"
          accessibilityRole="button"
          accessibilityLabel={`Clear all ${title} items`}
          color={colors.black}
          onPress={handleClearSearchHistory}
        />
      )}
    </View>
    {data.map((term) => (
      <View key={term} style={styles.row}>
        <NativeTouchable
          onPress={() => onPress(term)}
          style={styles.term}
          attributes={{
            accessibilityRole: 'button',
            accessibilityLabel: term,
            accessibilityHint: `Select to search for ${term}`,
          }}
        >
          <Body size={1} numberOfLines={1}>
            {term}
          </Body>
        </NativeTouchable>
        {handleClearSearchHistoryItem && (
          <HeaderIcon
            icon={KVIconList.closeAndroid}
            size={18}
            color={colors.gray5}
            aria-label={`Remove item ${term} from ${title}`}
            style={styles.remove}
            onPress={() => handleClearSearchHistoryItem(term)}
          />
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingTop: 16 },
  top: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: colors.gray1 },
  term: { flex: 1, justifyContent: 'center', minHeight: 48, paddingHorizontal: 16 },
  remove: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 48,
    paddingVertical: 0,
    paddingHorizontal: 0,
  },
});
