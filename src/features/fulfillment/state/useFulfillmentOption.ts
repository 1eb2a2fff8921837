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

/** How the part is to come before the customer says otherwise: as it does in the cart while it can, else in the usual way. */
export function usePreferredOption({ skuNumber = '', fulfillmentOptions, selectedMethod }: Item): Option {
  const configuredType = useAppSelector(getConfiguredType);
  const cartType = useAppSelector((state) =>
    toShownType((selectedMethod ?? getCartLine(state, skuNumber))?.fulfillmentTypeId),
  );
  return useMemo(() => {
    const inCart = fulfillmentOptions?.find(({ fulfillmentTypeId }) => fulfillmentTypeId === cartType);
    if (inCart?.available) return inCart;
    return getDefaultFulfillmentOption(configuredType, fulfillmentOptions) ?? inCart;
  }, [configuredType, cartType, fulfillmentOptions]);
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
