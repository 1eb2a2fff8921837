import { type ComponentProps, useRef, useState } from 'react';
import type { CustomerLookupReply } from '../api/customerLookup';
import type { CustomerMatches } from '../components/customer-matches/CustomerMatches';
import type { LookUpMyIDFormValues } from './lookUpMyIDSchema';
import { useSearchRewards } from './useSearchRewards';

interface FirstResults {
  lookupPayload?: LookUpMyIDFormValues;
  firstBatch?: CustomerLookupReply;
}

/**
 * Holds the accounts that a search has found and the one that the customer selects. Loads more pages as the list
 * scrolls.
 */
export function useCustomerMatches({ lookupPayload, firstBatch }: FirstResults) {
  const [matches, setMatches] = useState(firstBatch?.customers ?? []);
  const [selected, setSelected] = useState(matches[0]);
  const lastPage = useRef(1);
  const { isLoading, searchRewards } = useSearchRewards();

  const fetchMoreMatches = async () => {
    if (isLoading || !lookupPayload) return;
    const reply = await searchRewards(lookupPayload, lastPage.current + 1);
    if (!reply) return; // the next call requests the same page again
    const { customers } = reply;
    lastPage.current += 1;
    setMatches((current) => [...current, ...customers]);
  };

  const list: ComponentProps<typeof CustomerMatches> = {
    displayedCustomerMatches: matches,
    selectedCustomerMatch: selected,
    onSelectCustomerMatch: setSelected,
    totalMatchCount: firstBatch?.totalCount ?? 0,
    fetchMoreMatches: () => void fetchMoreMatches(),
    isFetchingMore: isLoading,
  };
  return { matches, selected, list };
}
