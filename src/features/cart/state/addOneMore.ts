import { getState } from '@/core/store/storeAccess';
import { ensureCartIsLoaded } from '../api/getCartItems';
import { getCartLine } from './cartSlice';
import { failedAdds } from './failedAdds';
import { changeLine } from './lineChanges';

/**
 * The one way to add one more of a part. `add` gets how many the cart is to hold then, and resolves to whether all has
 * worked. Whoever presses again after a failure wants that same one, which may be in the cart already: an answer can be
 * lost, or come late.
 */
export const addOneMore = (
  skuNumber: string,
  add: (quantity: number) => Promise<boolean | undefined>,
): Promise<boolean | undefined> =>
  changeLine(skuNumber, async () => {
    const getCount = () => getCartLine(getState(), skuNumber)?.count ?? 0;
    // Another phone may have added some to those that are there. A part that is new in the cart takes none away.
    if (!(await ensureCartIsLoaded(getCount() > 0))) return false;
    const count = getCount();
    const quantity = failedAdds.get(skuNumber) === count ? count : count + 1;
    const hasWorked = await add(quantity);
    if (!hasWorked) failedAdds.keep(skuNumber, quantity);
    return hasWorked;
  });
