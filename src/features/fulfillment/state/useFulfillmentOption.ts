import { useMemo, useState } from 'react';
import { getDefaultFulfillmentOption as getConfiguredType } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { getCartLine } from '@/features/cart/state/cartSlice';
import type { SkuFulfillmentOption } from './fulfillmentRecords';
import { getDefaultFulfillmentOption, toShownType } from './fulfillmentTypes';

type Option = SkuFulfillmentOption | undefined;

interface Item {
  skuNumber?: string;
  fulfillmentOptions?: SkuFulfillmentOption[];
  /** Of a line of the cart. */
  selectedMethod?: SkuFulfillmentOption | null;
}

/**
 * How the part is to come before the customer says otherwise: as it does in the cart while it can, else in the usual way,
 * unless that has too few for those in the cart.
 */
export function usePreferredOption({ skuNumber = '', fulfillmentOptions, selectedMethod }: Item): Option {
  const configuredType = useAppSelector(getConfiguredType);
  const line = useAppSelector((state) => getCartLine(state, skuNumber));
  const cartType = toShownType((selectedMethod ?? line)?.fulfillmentTypeId);
  const count = line?.count ?? 0;
  return useMemo(() => {
    const inCart = fulfillmentOptions?.find(({ fulfillmentTypeId }) => fulfillmentTypeId === cartType);
    if (inCart?.available) return inCart;
    const enough = fulfillmentOptions?.filter(({ availableQty = 0 }) => availableQty >= count);
    return (
      getDefaultFulfillmentOption(configuredType, enough) ??
      getDefaultFulfillmentOption(configuredType, fulfillmentOptions) ??
      inCart
    );
  }, [configuredType, cartType, count, fulfillmentOptions]);
}

/** The way in which a part is to be had. The customer's choice holds until options, cart or configuration change. */
export function useFulfillmentOption(item: Item) {
  const preferred = usePreferredOption(item);
  const [selectedFulfillmentOpt, setSelectedFulfillmentOpt] = useState(preferred);
  const [preferredBefore, setPreferredBefore] = useState(preferred);
  if (preferred !== preferredBefore) {
    setPreferredBefore(preferred);
    setSelectedFulfillmentOpt(preferred);
  }
  return { preferred, selectedFulfillmentOpt, setSelectedFulfillmentOpt };
}
