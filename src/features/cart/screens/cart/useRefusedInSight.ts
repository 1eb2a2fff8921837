import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import type { SectionList } from 'react-native';
import type { CartItem } from '../../state/cartRecords';
import type { CartSection } from '../../state/cartSections';
import type { VerificationErrors } from '../../state/lineErrors';

/** Brings the first line that keeps the customer from checkout into sight: it may be one of many. */
export function useRefusedInSight(sections: readonly CartSection[], refusals: VerificationErrors) {
  const list = useRef<SectionList<CartItem, CartSection>>(null);
  const [tries, tryAgain] = useReducer((count: number) => count + 1, 0);
  const isRefused = ({ commerceId }: CartItem) => commerceId in refusals;
  const show = useEffectEvent(() => {
    const sectionIndex = sections.findIndex(({ data }) => data.some(isRefused));
    if (sectionIndex < 0) return;
    // The name of the vehicle counts as the section's first.
    const itemIndex = sections[sectionIndex]!.data.findIndex(isRefused) + 1;
    list.current?.scrollToLocation({ sectionIndex, itemIndex, viewOffset: 16, animated: false });
  });
  useEffect(() => show(), [refusals, tries]);

  return {
    ref: list,
    // A list knows where a line is only once it has drawn all that stand before it.
    windowSize: sections.some(({ data }) => data.some(isRefused)) ? 99 : 7,
    onScrollToIndexFailed: () => void setTimeout(tryAgain, 100),
  };
}
