/*
 * Turns the typed street into suggestions, and a pressed suggestion into either another list or a
 * full address. The effect and the press handler both write `items`, while a chosen address leaves
 * only through `onAddressSelect`.
 */
import { useEffect, useState } from 'react';
import { useLatest } from '@/platform/press/useLatest';
import {
  type AddressLookupItem,
  fetchAddressData,
  fetchAddressPossibilities,
  type LookupAddress,
} from '../../api/addressLookupApi';

interface AddressLookupOptions {
  addressQuery: string;
  /** The values of the other address fields. */
  otherLines: string;
  hide: boolean;
  onAddressSelect: (address: LookupAddress) => void;
}

/** Loads suggestions for the typed street. */
export function useAddressLookupList({
  addressQuery,
  otherLines,
  hide,
  onAddressSelect,
}: AddressLookupOptions) {
  const [items, setItems] = useState<AddressLookupItem[]>([]);
  const isSilent = hide || addressQuery === '';
  // A press keeps the value of its own render. If the city becomes "Lincoln" while the address
  // loads, `typed` is still "1402 F\n" but `latestTyped` holds "1402 F\nLincoln", so they differ.
  const typed = `${addressQuery}\n${otherLines}`;
  const latestTyped = useLatest(typed);

  useEffect(() => {
    if (isSilent) return;
    const request = new AbortController();
    void fetchAddressPossibilities({ Text: addressQuery }, request.signal).then((suggestions) => {
      if (suggestions !== true) setItems(suggestions);
    });
    // Otherwise a slow answer for "1402" could replace the list for "1402 F".
    return () => request.abort();
  }, [addressQuery, isSilent]);

  async function onAddressPress({ Id, Type }: AddressLookupItem) {
    if (Type === 'Container') {
      const suggestions = await fetchAddressPossibilities({ Container: Id });
      if (suggestions !== true) setItems(suggestions);
      return;
    }
    const address = await fetchAddressData(Id);
    setItems([]);
    // The address is dropped if the customer has typed anything while it was loading.
    if (address && latestTyped.current === typed) onAddressSelect(address);
  }

  return { items: isSilent ? [] : items, onAddressPress };
}
