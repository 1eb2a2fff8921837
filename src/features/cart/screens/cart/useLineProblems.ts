import { useCallback, useMemo, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { getStoreId } from '@/features/stores/state/storesSlice';
import type { LineFailure } from '../../api/lineApi';
import { type CartItem, getAllLines } from '../../state/cartRecords';
import type { CartSection } from '../../state/cartSections';
import {
  type CartLineErrors,
  getLineErrors,
  getLineKey,
  getLineQuantityError,
  type VerificationErrors,
} from '../../state/lineErrors';

const describe = (item: CartItem, storeId: string) =>
  [item.commerceId, item.quantity, getLineKey(item), storeId].join(' ');

const describeLines = () =>
  getAllLines(getState().cart.fullCartData).map((item) => describe(item, getStoreId(getState())));

/**
 * What was refused, with the lines that it was refused for: with another number, another way or from another store, a line
 * may be fine.
 */
function useRefusal<Refusal>(none: Refusal) {
  const storeId = useAppSelector(getStoreId);
  const [{ refusal, lines }, setRefusal] = useState({ refusal: none, lines: [] as string[] });
  const refuse = useCallback((given: Refusal) => setRefusal({ refusal: given, lines: describeLines() }), []);
  const getFor = useCallback(
    (item: CartItem) => (lines.includes(describe(item, storeId)) ? refusal : undefined),
    [lines, refusal, storeId],
  );
  return [refusal, refuse, getFor] as const;
}

const noErrors: VerificationErrors = {};

/** Whatever has gone wrong with lines since the cart was opened, and what stands above each line for it. */
export function useLineProblems(sections: readonly CartSection[]) {
  const [itemsErrors, setItemsErrors, getItemsErrors] = useRefusal(noErrors);
  const [, setFailedUpdate, getFailedUpdate] = useRefusal<LineFailure | undefined>(undefined);
  const [deliveryFailures, setDeliveryFailures] = useState<
    Record<string, CartLineErrors[string]['fulfillmentError']>
  >({});
  const lineErrors = useMemo(
    () =>
      getLineErrors(sections, (item) => ({
        quantityError: getLineQuantityError(item, getItemsErrors(item) ?? noErrors, getFailedUpdate(item)),
        fulfillmentError: deliveryFailures[item.skuNumber],
      })),
    [deliveryFailures, getFailedUpdate, getItemsErrors, sections],
  );
  return { itemsErrors, lineErrors, setItemsErrors, setFailedUpdate, setDeliveryFailures };
}
