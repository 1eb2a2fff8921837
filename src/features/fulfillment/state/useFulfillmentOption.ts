import { useState } from 'react';
import { getDefaultFulfillmentOption as getConfiguredType } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { getCartLine } from '@/features/cart/state/cartSlice';
import { findChosenAgain, getPreferredOption } from './deliveryChoice';
import type { SkuFulfillmentOption } from './fulfillmentRecords';

interface Item {
  skuNumber?: string;
  fulfillmentOptions?: SkuFulfillmentOption[];
  /** Only set for a line of the cart. */
  selectedMethod?: SkuFulfillmentOption | null;
}

export function usePreferredOption({ skuNumber = '', fulfillmentOptions = [], selectedMethod }: Item) {
  const configuredType = useAppSelector(getConfiguredType);
  const line = useAppSelector((state) => getCartLine(state, skuNumber));
  const { fulfillmentTypeId } = selectedMethod ?? line ?? {};
  return getPreferredOption(
    fulfillmentOptions,
    { count: line?.count ?? 0, fulfillmentTypeId },
    configuredType,
  );
}

/**
 * The delivery method of a part. The customer's choice holds while it is available, until another method is preferred.
 */
export function useFulfillmentOption(item: Item) {
  const preferred = usePreferredOption(item);
  const [selectedFulfillmentOpt, setSelectedFulfillmentOpt] = useState(preferred);
  const [preferredBefore, setPreferredBefore] = useState(preferred);
  if (preferred !== preferredBefore) {
    setPreferredBefore(preferred);
    // After a rejection, the options are read again.
    const isChoiceValid =
      selectedFulfillmentOpt !== preferredBefore &&
      preferred?.fulfillmentTypeId === preferredBefore?.fulfillmentTypeId;
    const chosen = isChoiceValid && findChosenAgain(item.fulfillmentOptions, selectedFulfillmentOpt);
    setSelectedFulfillmentOpt(chosen || preferred);
  }
  return { selectedFulfillmentOpt, setSelectedFulfillmentOpt };
}
