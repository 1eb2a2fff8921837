import { Body } from '@/components/kv-mobile-components/typography';
import { splitMatches } from './splitMatches';

interface SearchSuggestionTextProps {
  searchTerm: string;
  searchResult: string;
}

/** A suggestion with the words in bold that the customer has typed. */
export const SearchSuggestionText = ({ searchTerm, searchResult }: SearchSuggestionTextProps) => (
  <Body size={1} numberOfLines={1}>
    {splitMatches(searchResult, searchTerm).map((run, index) => (
      <Body key={index} size={1} bold={run.isMatch}>
        {run.text}
      </Body>
    ))}
  </Body>
);
