import { StyleSheet, View } from 'react-native';
import { colors, KVIconList } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { SearchSuggestionText } from '@/features/search/components/SearchSuggestionText';

interface SuggestionRowProps {
  suggestion: string;
  typedText: string;
  onPress: () => void;
  /** Takes the suggestion into the field, to be typed on. */
  onFill: () => void;
}

export const SuggestionRow = ({ suggestion, typedText, onPress, onFill }: SuggestionRowProps) => (
  <View style={styles.row}>
    <NativeTouchable
      onPress={onPress}
      style={styles.suggestion}
      attributes={{ accessibilityRole: 'button', accessibilityLabel: suggestion }}
    >
      <SearchSuggestionText searchTerm={typedText} searchResult={suggestion} />
    </NativeTouchable>
    <HeaderIcon
      icon={KVIconList.searchSuggest}
      size={20}
      color={colors.gray5}
      aria-label={`Copy ${suggestion} into the search`}
      onPress={onFill}
      style={styles.fill}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1, borderBottomColor: colors.gray1 },
  suggestion: { flex: 1, justifyContent: 'center', minHeight: 48, paddingLeft: 16 },
  fill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 48,
    paddingVertical: 0,
    paddingHorizontal: 0,
  },
});
