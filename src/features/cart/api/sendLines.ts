import { dispatch, getState } from '@/core/store/storeAccess';
import type { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import { normalizeType } from '@/features/fulfillment/state/fulfillmentTypes';
import { type CartUpdate, updateCart } from '../state/cartSlice';
import { failedAdds } from '../state/failedAdds';
import { changeCartAndVerify } from './changeCartAndVerify';

/** What reports and sums want to know of a part. */
type KnownPart = Omit<CartUpdate, 'productId' | 'quantity' | 'cartCount' | 'fulfillmentTypeId'>;

/** What is to become of a part's line. */
export interface WantedLine {
  skuId: string;
  /** All there is to be then. With 0 the line goes. */
  quantity: number | string;
  /** Left out, it stays. */
  fulfillmentTypeId?: number;
  /** For one that may be new in the cart. */
  part?: KnownPart;
}

const findLine = ({ skuId }: WantedLine) => getState().cart.cart[skuId];

/** To be called before the request, it tells afterwards whether the cart holds the part as wanted. */
function expectLine(wanted: WantedLine) {
  const isCounted = () => (findLine(wanted)?.count ?? 0) === Number(wanted.quantity);
  // A cart may show another way of delivery than was asked for. That only matters if nothing else was to change.
  const wasCounted = isCounted();
  const isMoved = () =>
    normalizeType(findLine(wanted)?.fulfillmentTypeId) === normalizeType(wanted.fulfillmentTypeId);
  return () => isCounted() && (!wasCounted || isMoved());
}

const unknownPart: KnownPart = {
  price: 0,
  brand: '',
  repositoryPartTypeId: '',
  partNumber: '',
  availableQuantity: 0,
};

function storeLine(wanted: WantedLine) {
  const line = findLine(wanted);
  const quantity = Number(wanted.quantity);
  dispatch(
    updateCart({
      ...(line ? { ...line, price: Number(line.totalPrice) / (line.count || 1) } : unknownPart),
      ...wanted.part,
      productId: wanted.skuId,
      quantity,
      cartCount: Math.max(0, (getState().cart.cartCount ?? 0) + quantity - (line?.count ?? 0)),
      fulfillmentTypeId: (wanted.fulfillmentTypeId as FulfillmentMethod) || line?.fulfillmentTypeId,
    }),
  );
}

/**
 * Sends a change of lines. Once it is made the store has them, even if the cart can't be read then: the badge, the part's
 * buttons and the next change all go on from there.
 */
export async function sendLines(
  wanted: readonly WantedLine[],
  request: () => Promise<unknown>,
): Promise<void> {
  const areHeld = wanted.map(expectLine);
  const send = async () => {
    await request();
    wanted.forEach(storeLine);
  };
  await changeCartAndVerify(send, () => areHeld.every((isHeld) => isHeld()));
  for (const { skuId } of wanted) failedAdds.forget(skuId);
}
