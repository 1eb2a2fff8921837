import { useMemo, useState } from 'react';
import type { LineFailure } from '@/features/cart/api/cartApi';
import type { CartSection } from '@/features/cart/state/cartSections';
import {
  type CartLineErrors,
  getLineErrors,
  getLineQuantityError,
  type VerificationErrors,
} from '@/features/cart/state/lineErrors';

/** Whatever has gone wrong with lines since the cart was opened, and what stands above each line for it. */
export function useLineProblems(sections: readonly CartSection[]) {
  const [itemsErrors, setItemsErrors] = useState<VerificationErrors>({});
  const [failedUpdate, setFailedUpdate] = useState<LineFailure>();
  const [deliveryFailures, setDeliveryFailures] = useState<
    Record<string, CartLineErrors[string]['fulfillmentError']>
  >({});
  const lineErrors = useMemo(
    () =>
      getLineErrors(sections, (item) => ({
        quantityError: getLineQuantityError(item, itemsErrors, failedUpdate),
        fulfillmentError: deliveryFailures[item.skuNumber],
      })),
    [deliveryFailures, failedUpdate, itemsErrors, sections],
  );
  return { itemsErrors, lineErrors, setItemsErrors, setFailedUpdate, setDeliveryFailures };
}
