import { KVIconList } from '@/components/kv-mobile-components';
import { SearchSuggestionText } from '../../components/SearchSuggestionText';
import { TermRow } from '../../components/TermRow';

interface SuggestionRowProps {
  suggestion: string;
  typedText: string;
  onPress: () => void;
  /** Takes the suggestion into the field, to be typed on. */
  onFill: () => void;
}

export const SuggestionRow = ({ suggestion, typedText, onPress, onFill }: SuggestionRowProps) => (
  <TermRow
    term={suggestion}
    onPress={onPress}
    end={{
      icon: KVIconList.searchSuggest,
      size: 20,
      'aria-label': `Copy ${suggestion} into the search`,
      onPress: onFill,
    }}
  >
    <SearchSuggestionText searchTerm={typedText} searchResult={suggestion} />
  </TermRow>
);
