import { dispatch, getState } from '@/core/store/storeAccess';
import type { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import { normalizeType } from '@/features/fulfillment/state/fulfillmentTypes';
import { type CartUpdate, updateCart } from '../state/cartSlice';
import { failedAdds } from '../state/failedAdds';
import { changeCartAndVerify } from './changeCartAndVerify';

/** Details of a part that analytics and totals use. */
type PartDetails = Omit<CartUpdate, 'productId' | 'quantity' | 'cartCount' | 'fulfillmentTypeId'>;

/** The state that a line should have after the change. */
export interface WantedLine {
  skuId: string;
  /** The new total. With 0 the line is removed. */
  quantity: number | string;
  /** Without it, the delivery method stays the same. */
  fulfillmentTypeId?: number;
  /** Only for a part that may be new in the cart. */
  part?: PartDetails;
}

const findLine = ({ skuId }: WantedLine) => getState().cart.cart[skuId];

/** Call this before the request. The returned check tells afterwards whether the cart has the wanted line. */
function createLineCheck(wantedLine: WantedLine) {
  const hasQuantity = () => (findLine(wantedLine)?.count ?? 0) === Number(wantedLine.quantity);
  // The cart may show another delivery method than the one that was sent. The method only matters if the quantity was
  // the same before.
  const hadQuantity = hasQuantity();
  const hasMethod = () =>
    normalizeType(findLine(wantedLine)?.fulfillmentTypeId) === normalizeType(wantedLine.fulfillmentTypeId);
  return () => hasQuantity() && (!hadQuantity || hasMethod());
}

const noDetails: PartDetails = {
  price: 0,
  brand: '',
  repositoryPartTypeId: '',
  partNumber: '',
  availableQuantity: 0,
};

function storeLine(wantedLine: WantedLine) {
  const line = findLine(wantedLine);
  const quantity = Number(wantedLine.quantity);
  dispatch(
    updateCart({
      ...(line ? { ...line, price: Number(line.totalPrice) / (line.count || 1) } : noDetails),
      ...wantedLine.part,
      productId: wantedLine.skuId,
      quantity,
      cartCount: Math.max(0, (getState().cart.cartCount ?? 0) + quantity - (line?.count ?? 0)),
      fulfillmentTypeId: (wantedLine.fulfillmentTypeId as FulfillmentMethod) || line?.fulfillmentTypeId,
    }),
  );
}

/**
 * Sends a change of lines, and then updates the cart in the app without reading it again: the badge, the buttons of the
 * part and the next change need the new values at once.
 */
export async function sendLines(
  wantedLines: readonly WantedLine[],
  request: () => Promise<unknown>,
): Promise<void> {
  const checks = wantedLines.map(createLineCheck);
  const send = async () => {
    await request();
    wantedLines.forEach(storeLine);
  };
  await changeCartAndVerify(send, () => checks.every((isDone) => isDone()));
  for (const { skuId } of wantedLines) failedAdds.forget(skuId);
}
