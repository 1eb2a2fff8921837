import { type ComponentProps, useRef, useState } from 'react';
import type { CustomerLookupReply } from '../api/customerLookup';
import type { CustomerMatches } from '../components/customer-matches/CustomerMatches';
import type { LookUpMyIDFormValues } from './lookUpMyIDSchema';
import { useSearchRewards } from './useSearchRewards';

interface Found {
  lookupPayload?: LookUpMyIDFormValues;
  firstBatch?: CustomerLookupReply;
}

/** Lets the customer choose among the accounts that a search has found, and reads on as they scroll. */
export function useCustomerMatches({ lookupPayload, firstBatch }: Found) {
  const [matches, setMatches] = useState(firstBatch?.customers ?? []);
  const [selected, setSelected] = useState(matches[0]);
  const lastPage = useRef(1);
  const { isLoading, searchRewards } = useSearchRewards();

  const fetchMoreMatches = async () => {
    if (isLoading || !lookupPayload) return;
    const reply = await searchRewards(lookupPayload, lastPage.current + 1);
    if (!reply) return; // the next call asks for the same page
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
