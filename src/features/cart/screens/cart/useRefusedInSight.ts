import { useCallback, useEffect, useRef } from 'react';
import type { SectionList } from 'react-native';
import type { CartItem } from '../../state/cartRecords';
import type { CartSection } from '../../state/cartSections';
import type { VerificationErrors } from '../../state/lineErrors';

/** Brings the first line that keeps the customer from checkout into sight: it may be one of many. */
export function useRefusedInSight(sections: readonly CartSection[], refusals: VerificationErrors) {
  const list = useRef<SectionList<CartItem, CartSection>>(null);
  const nextTry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isRefused = useCallback(({ commerceId }: CartItem) => commerceId in refusals, [refusals]);

  const show = useCallback(() => {
    // By the next try the cart may have fewer lines. To ask a list for one that it hasn't got is an error.
    const shown = list.current?.props.sections ?? [];
    const sectionIndex = shown.findIndex(({ data }) => data.some(isRefused));
    if (sectionIndex < 0) return;
    // The name of the vehicle counts as the section's first.
    const itemIndex = shown[sectionIndex]!.data.findIndex(isRefused) + 1;
    list.current?.scrollToLocation({ sectionIndex, itemIndex, viewOffset: 16, animated: false });
  }, [isRefused]);
  useEffect(show, [show]);

  // The list knows where a line is only once it has drawn all that stand before it.
  const isWhole = sections.some(({ data }) => data.some(isRefused));
  return {
    ref: list,
    windowSize: isWhole ? 99 : 7,
    maxToRenderPerBatch: isWhole ? 99 : 4,
    onScrollToIndexFailed: () => {
      nextTry.current = setTimeout(show, 100);
    },
    // Nothing moves away from under a finger.
    onTouchStart: () => clearTimeout(nextTry.current),
  };
}
