import { useEffect, useRef } from 'react';
import type { SectionList } from 'react-native';
import { useLatest } from '@/platform/press/useLatest';
import type { CartItem } from '../../state/cartRecords';
import type { CartSection } from '../../state/cartSections';
import type { VerificationErrors } from '../../state/lineErrors';

/** Brings the first line that keeps the customer from checkout into sight: it may be one of many. */
export function useScrollToRejectedLine(sections: readonly CartSection[], refusals: VerificationErrors) {
  const list = useRef<SectionList<CartItem, CartSection>>(null);
  const nextTry = useRef<ReturnType<typeof setTimeout>>(undefined);

  const isRejection = ({ commerceId }: CartItem) => commerceId in refusals;
  const sectionIndex = sections.findIndex(({ data }) => data.some(isRejection));
  // By the next try the cart may hold less: the list throws when it is asked for a line that has gone.
  const show = useLatest(() => {
    if (sectionIndex < 0) return;
    // The name of the vehicle counts as the section's first.
    const itemIndex = sections[sectionIndex]!.data.findIndex(isRejection) + 1;
    list.current?.scrollToLocation({ sectionIndex, itemIndex, viewOffset: 16, animated: false });
  });
  useEffect(() => show.current(), [refusals, show]);

  // The list knows where a line is only once it has drawn all that stand before it.
  const isWhole = sectionIndex >= 0;
  return {
    ref: list,
    windowSize: isWhole ? 99 : 7,
    maxToRenderPerBatch: isWhole ? 99 : 4,
    onScrollToIndexFailed: () => {
      nextTry.current = setTimeout(() => show.current(), 100);
    },
    // Nothing moves away from under a finger.
    onTouchStart: () => clearTimeout(nextTry.current),
  };
}
