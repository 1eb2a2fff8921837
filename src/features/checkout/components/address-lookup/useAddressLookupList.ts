import { useCallback, useEffect, useRef, useState } from 'react';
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
  /** For answers, which come later. */
  const now = useRef({ isSilent, typed });
  useEffect(() => {
    now.current = { isSilent, typed };
  }, [isSilent, typed]);

  const show = useCallback((found: AddressLookupItem[] | true) => {
    if (found !== true) setItems(now.current.isSilent ? [] : found);
  }, []);

  useEffect(() => {
    if (isSilent) return;
    const request = new AbortController();
    void fetchAddressPossibilities({ Text: addressQuery }, request.signal).then(show);
    return () => request.abort();
  }, [addressQuery, isSilent, show]);

  async function onAddressPress({ Id, Type }: AddressLookupItem) {
    if (Type === 'Container') return show(await fetchAddressPossibilities({ Container: Id }));
    const address = await fetchAddressData(Id);
    setItems([]);
    // What somebody has typed while it was on its way counts more.
    if (!address || now.current.typed !== typed) return;
    onAddressSelect(address);
  }

  return { items: isSilent ? [] : items, onAddressPress };
}
