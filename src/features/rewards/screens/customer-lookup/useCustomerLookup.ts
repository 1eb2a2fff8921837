import { useState } from 'react';
import { sanitizePhoneNumber } from '@/core/formatters';
import { latestOnly } from '@/core/latestOnly';
import { type CustomerMatch, lookupCustomer, MATCHES_PER_PAGE } from '../../api/customerLookup';
import { trackChoice, trackLookup } from './lookupEvents';
import { type CustomerLookupState, emptyForm, type LookupFormValues, toResultState } from './lookupState';

interface SearchResults {
  searchedValues: LookupFormValues;
  matches: CustomerMatch[];
  totalCount: number;
  pageNumber: number;
  selected?: CustomerMatch;
}

const noResults: SearchResults = { searchedValues: emptyForm, matches: [], totalCount: 0, pageNumber: 1 };

const search = async (values: LookupFormValues, pageNumber: number) => {
  const { totalCount = 0, customers } = await lookupCustomer(
    {
      // Phone keyboards add a space after a word.
      lastName: values.lastName.trim(),
      telephoneNumber: sanitizePhoneNumber(values.phoneNumber),
      postalCode: values.postalCode,
      emailAddress: values.email.trim(),
    },
    { maxResult: MATCHES_PER_PAGE, pageNumber },
  );
  return { totalCount, customers };
};

/**
 * Searches the rewards accounts page by page. The results may belong to other people, so they are dropped with the
 * screen.
 */
export function useCustomerLookup() {
  const [state, setState] = useState<CustomerLookupState>('LOOKUP_FORM');
  const [results, setResults] = useState(noResults);
  const [isSearching, setIsSearching] = useState(false);
  const [dropPrevious] = useState(latestOnly);

  async function run(values: LookupFormValues, pageNumber: number, show: (reply: Reply) => void) {
    const isLatest = dropPrevious();
    setIsSearching(true);
    try {
      const reply = await search(values, pageNumber);
      if (isLatest()) show(reply);
    } catch {
      if (isLatest()) setState('LOOKUP_FAILURE');
    } finally {
      if (isLatest()) setIsSearching(false);
    }
  }

  const onSearchSubmit = (searchedValues: LookupFormValues) =>
    run(searchedValues, 1, ({ totalCount, customers: matches }) => {
      const result = toResultState(totalCount);
      const selected = totalCount === 1 ? matches[0] : undefined;
      setResults({ searchedValues, matches, totalCount, pageNumber: 1, selected });
      setState(result);
      trackLookup({ state: result, searchedValues, totalCount, shown: matches.length });
    });

  const fetchMoreMatches = () => {
    if (isSearching) return;
    const pageNumber = results.pageNumber + 1;
    void run(results.searchedValues, pageNumber, ({ customers }) =>
      setResults((current) => ({ ...current, pageNumber, matches: [...current.matches, ...customers] })),
    );
  };

  /** Also drops a page in flight. */
  const cleanupSearchResults = () => {
    dropPrevious();
    setIsSearching(false);
    setResults(noResults);
  };

  return {
    state,
    setState,
    isSearching,
    ...results,
    select: (selected: CustomerMatch) => setResults((current) => ({ ...current, selected })),
    onSearchSubmit,
    fetchMoreMatches,
    cleanupSearchResults,
    reportChoice: () => trackChoice({ ...results, state, shown: results.matches.length }, results.pageNumber),
  };
}

type Reply = Awaited<ReturnType<typeof search>>;
