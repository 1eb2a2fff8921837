import { useEffect, useRef } from 'react';
import type { SectionList } from 'react-native';
import { useLatest } from '@/platform/press/useLatest';
import type { CartItem } from '../../state/cartRecords';
import type { CartSection } from '../../state/cartSections';
import type { VerificationErrors } from '../../state/lineErrors';

/** Scrolls to the first line that stops the checkout. */
export function useScrollToRejectedLine(sections: readonly CartSection[], itemsErrors: VerificationErrors) {
  const list = useRef<SectionList<CartItem, CartSection>>(null);
  const retryTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const isRejected = ({ commerceId }: CartItem) => commerceId in itemsErrors;
  const sectionIndex = sections.findIndex(({ data }) => data.some(isRejected));
  // A retry needs the latest sections: the list throws for a line that has been removed.
  const show = useLatest(() => {
    if (sectionIndex < 0) return;
    // The section header counts as the first item.
    const itemIndex = sections[sectionIndex]!.data.findIndex(isRejected) + 1;
    list.current?.scrollToLocation({ sectionIndex, itemIndex, viewOffset: 16, animated: false });
  });
  useEffect(() => show.current(), [itemsErrors, show]);

  // The list can only scroll to a line after it has rendered all lines before it.
  const isScrolling = sectionIndex >= 0;
  return {
    ref: list,
    windowSize: isScrolling ? 99 : 7,
    maxToRenderPerBatch: isScrolling ? 99 : 4,
    onScrollToIndexFailed: () => {
      retryTimer.current = setTimeout(() => show.current(), 100);
    },
    // The list must not scroll under a finger.
    onTouchStart: () => clearTimeout(retryTimer.current),
  };
}
