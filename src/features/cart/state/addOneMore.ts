import { getState } from '@/core/store/storeAccess';
import { ensureCartIsLoaded } from '../api/getCartItems';
import { getCartLine } from './cartSlice';
import { failedAdds } from './failedAdds';
import { changeLine } from './lineChanges';

/**
 * Adds one more of a part. All buttons use this. `add` receives the new total and resolves to whether it worked. After
 * a failure, the next press sends the same total again, because the first add may have succeeded without an answer.
 */
export const addOneMore = (
  skuNumber: string,
  add: (quantity: number) => Promise<boolean | undefined>,
): Promise<boolean | undefined> =>
  changeLine(skuNumber, async () => {
    const getCount = () => getCartLine(getState(), skuNumber)?.count ?? 0;
    // Another phone may have changed the quantity of a part that is in the cart. For a new part that does no harm: an
    // add never lowers a quantity.
    if (!(await ensureCartIsLoaded(getCount() > 0))) return false;
    const count = getCount();
    const quantity = failedAdds.get(skuNumber) === count ? count : count + 1;
    const hasWorked = await add(quantity);
    if (!hasWorked) failedAdds.keep(skuNumber, quantity);
    return hasWorked;
  });
