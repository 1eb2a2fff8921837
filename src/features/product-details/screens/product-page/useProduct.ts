import { useState } from 'react';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useIsShoppingUnknown } from '@/core/shopping/useIsShoppingUnknown';
import { useLoadForShopping } from '@/core/shopping/useLoadForShopping';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import type { ProductDetails } from '@/features/catalogue/state/productDetailsRecords';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { readMoment } from '@/features/fulfillment/state/readMoment';
import { getSkuFromPDPUrl } from '@/navigation/links/getSkuFromPDPUrl';
import { useOnReturn } from '@/navigation/useOnReturn';
import { getProductDetails } from '../../api/getProductDetails';
import type { ProductPageProps } from './ProductPageProps';
import { type Failure, useDetour } from './useDetour';

/** Price and stock come after the product, and may fail without it. */
type Prices = 'loading' | 'known' | 'failed';
type Answer = { product: ProductDetails; prices: Prices } | { failure: Failure };

function requestProduct(
  { seoUrl = '', productBarcode, skuNumber = getSkuFromPDPUrl(seoUrl) }: ProductPageProps['route']['params'],
  onProduct: (product: ProductDetails) => void,
) {
  const vehicleId = getDefaultVehicle(getState())?.catalogVehicleId;
  if (productBarcode && !seoUrl) return getProductDetails(productBarcode, '', vehicleId, true, onProduct);
  return skuNumber ? getProductDetails(seoUrl, skuNumber, vehicleId, false, onProduct) : null;
}

/** What could come today or tomorrow comes later by now. */
const isTooLate = ({ fulfillmentOptions }: ProductDetails) =>
  fulfillmentOptions.some(({ fullfillmentCutOffDate: end }) => readMoment(end).valueOf() < Date.now());

/** The product of the page for the vehicle and the store of this moment: never the fitment or the price of another one. */
export function useProduct(page: ProductPageProps) {
  const { params } = page.route;
  const shoppingKey = useAppSelector(getShoppingKey);
  const [answer, setAnswer] = useState<(Answer & { shoppingKey: string }) | undefined>(
    () => params.product && { product: params.product, prices: 'known', shoppingKey },
  );

  const load = useLoadForShopping(async (isCurrent) => {
    const requestKey = getShoppingKey(getState());
    const show = (next: Answer) => isCurrent() && setAnswer({ ...next, shoppingKey: requestKey });
    // What is shown whole gives way only to what is whole.
    const isWhole = answer?.shoppingKey === requestKey && 'product' in answer && answer.prices === 'known';
    const showPart = (next: Answer) => !isWhole && show(next);
    let early: ProductDetails | undefined;
    try {
      const product = await requestProduct(params, (found) => {
        early = found;
        showPart({ product: found, prices: 'loading' });
      });
      show(product ? { product, prices: 'known' } : { failure: 'missing' });
    } catch {
      showPart(early ? { product: early, prices: 'failed' } : { failure: 'failed' });
    }
  }, answer?.shoppingKey);

  // Nobody shall read that they have no vehicle or store only because these are yet to come.
  const isUnknown = useIsShoppingUnknown();

  const current = !isUnknown && answer?.shoppingKey === shoppingKey ? answer : undefined;
  const found = current && 'product' in current ? current : undefined;
  const movedTo = found?.product.redirectURL;
  useDetour(page, current && 'failure' in current ? current.failure : undefined, movedTo);
  useOnReturn(() => {
    if (found?.prices === 'known' && isTooLate(found.product)) void load();
  });

  const retryPrices = () => {
    if (found) setAnswer({ ...found, prices: 'loading' });
    void load();
  };
  const last = answer && 'product' in answer ? answer.product : undefined;
  return {
    product: movedTo ? undefined : found?.product,
    /** What stays true for every vehicle and store. Before the first answer, what the customer has pressed. */
    known: {
      name: last?.name ?? params.title ?? '',
      images: last?.images ?? (params.imageUrl ? [params.imageUrl] : []),
    },
    prices: found?.prices ?? 'loading',
    retryPrices,
  };
}
