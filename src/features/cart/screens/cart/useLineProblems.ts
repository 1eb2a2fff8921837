/*
 * Ties each error to a snapshot of the cart lines, taken as text when the error is set, and hands
 * the error out for a line only while that line's present text is still in the snapshot.
 * Verification errors and a failed update are each kept this way, while delivery failures sit in a
 * plain record. All three feed one memoised set of line errors for the sections. A changed line
 * loses its error without anything having to clear it.
 */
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

/**
 * With quantity 2 changed to 3 the text differs and the snapshot has no match. Back at 2 it
 * matches again, and the error returns if it hasn't been replaced.
 */
const describe = (item: CartItem, storeId: string) =>
  [item.commerceId, item.quantity, getLineKey(item), storeId].join(' ');

/**
 * Reads the store at the moment of the call, so an error set after a request records the lines as
 * they are then, not as they were at the last render.
 */
const describeLines = () =>
  getAllLines(getState().cart.fullCartData).map((item) => describe(item, getStoreId(getState())));

/**
 * An error, and the lines as they were at that time. A line with another quantity, delivery method or store no longer
 * shows the error.
 */
function useErrorOfLines<LineProblem>(noError: LineProblem) {
  const storeId = useAppSelector(getStoreId);
  const [{ error, lines }, setState] = useState({ error: noError, lines: [] as string[] });
  const setError = useCallback(
    (newError: LineProblem) => setState({ error: newError, lines: describeLines() }),
    [],
  );
  // Gives undefined for a line that has changed, so the caller needs its own fallback. Its
  // identity changes with the snapshot, the error or the store, which is what makes the memo in
  // useLineProblems run again.
  const getFor = useCallback(
    (item: CartItem) => (lines.includes(describe(item, storeId)) ? error : undefined),
    [lines, error, storeId],
  );
  return [error, setError, getFor] as const;
}

const noErrors: VerificationErrors = {};

/** The errors of the lines since the cart was opened, and the messages to show for them. */
export function useLineProblems(sections: readonly CartSection[]) {
  const [itemsErrors, setItemsErrors, getItemsErrors] = useErrorOfLines(noErrors);
  const [, setFailedUpdate, getFailedUpdate] = useErrorOfLines<LineFailure | undefined>(undefined);
  // Keyed by SKU number and kept without a snapshot, so an entry stays until the caller sets
  // another record.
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
