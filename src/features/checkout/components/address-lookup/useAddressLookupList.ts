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
  /** What the other fields of the address hold. */
  otherLines: string;
  hide: boolean;
  onAddressSelect: (address: LookupAddress) => void;
}

/** The addresses that go on like what was typed. */
export function useAddressLookupList({
  addressQuery,
  otherLines,
  hide,
  onAddressSelect,
}: AddressLookupOptions) {
  const [items, setItems] = useState<AddressLookupItem[]>([]);
  const isSilent = hide || addressQuery === '';
  const typed = `${addressQuery}\n${otherLines}`;
  const latestTyped = useLatest(typed);

  useEffect(() => {
    if (isSilent) return;
    const request = new AbortController();
    void fetchAddressPossibilities({ Text: addressQuery }, request.signal).then((found) => {
      if (found !== true) setItems(found);
    });
    return () => request.abort();
  }, [addressQuery, isSilent]);

  async function onAddressPress({ Id, Type }: AddressLookupItem) {
    if (Type === 'Container') {
      const found = await fetchAddressPossibilities({ Container: Id });
      if (found !== true) setItems(found);
      return;
    }
    const address = await fetchAddressData(Id);
    setItems([]);
    // What somebody has typed while it was on its way counts more.
    if (address && latestTyped.current === typed) onAddressSelect(address);
  }

  return { items: isSilent ? [] : items, onAddressPress };
}
