import { KVIconList } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import { splitMatches } from '../../components/splitMatches';
import { TermRow } from '../../components/TermRow';

interface SearchSuggestionTextProps {
  searchTerm: string;
  searchResult: string;
}

/** A suggestion in which the typed words are bold. */
export const SearchSuggestionText = ({ searchTerm, searchResult }: SearchSuggestionTextProps) => (
  <Body size={1} numberOfLines={1}>
    {splitMatches(searchResult, searchTerm).map((run, index) => (
      <Body key={index} size={1} bold={run.isMatch}>
        {run.text}
      </Body>
    ))}
  </Body>
);

interface SuggestionRowProps {
  suggestion: string;
  typedText: string;
  onPress: () => void;
  /** Copies the suggestion into the field, so that the customer can continue typing. */
  onFill: () => void;
}

export const SuggestionRow = ({ suggestion, typedText, onPress, onFill }: SuggestionRowProps) => (
  <TermRow
    term={suggestion}
    onPress={onPress}
    endButton={{
      icon: KVIconList.searchSuggest,
      size: 20,
      'aria-label': `Copy ${suggestion} into the search`,
      onPress: onFill,
    }}
  >
    <SearchSuggestionText searchTerm={typedText} searchResult={suggestion} />
  </TermRow>
);
