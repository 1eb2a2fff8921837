import { useEffect, useState } from 'react';
import { STORAGE_KEYS } from '@/core/constants';
import { getItem, setItem } from '@/core/storage/storage';

/**
 * The foreign part number that a search has matched, while its results are on screen. The first who goes away with it
 * ends it.
 */
export function useCrossReference(): string | undefined {
  const [crossReference, setCrossReference] = useState<string>();
  useEffect(() => {
    let found: string | undefined;
    let isGone = false;
    void getItem(STORAGE_KEYS.CROSS_REFERENCE_SEARCH_VALUE).then((value) => {
      found = value;
      if (value && !isGone) setCrossReference(value);
    });
    return () => {
      isGone = true;
      if (found) void setItem(STORAGE_KEYS.CROSS_REFERENCE_SEARCH_VALUE, '');
    };
  }, []);
  return crossReference;
}
