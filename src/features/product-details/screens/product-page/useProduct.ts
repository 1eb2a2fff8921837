import { useState } from 'react';
import { retryOnce } from '@/core/http/retryOnce';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useIsShoppingLoading } from '@/core/shopping/useIsShoppingLoading';
import { useLoadForShopping } from '@/core/shopping/useLoadForShopping';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { parseDateTime } from '@/features/fulfillment/state/parseDateTime';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getSkuFromPDPUrl } from '@/navigation/links/getSkuFromPDPUrl';
import type { InnerScreenProps, ProductRoutes } from '@/navigation/routes';
import { useOnReturn } from '@/navigation/useOnReturn';
import { getProductDetails } from '../../api/getProductDetails';
import type { ProductDetails } from '../../state/productDetailsRecords';
import { type Failure, useDetour } from './useDetour';

export type ProductPageProps = InnerScreenProps<ProductRoutes, 'ProductDetails'>;

interface Answer {
  /** The vehicle and the store that it is for. */
  shoppingKey: string;
  product?: ProductDetails;
  /** They come after the product, and may fail without it. */
  prices?: 'loading' | 'known' | 'failed';
  /** Why there is no product. */
  failure?: Failure;
}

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
  fulfillmentOptions.some(({ fullfillmentCutOffDate: end }) => parseDateTime(end).valueOf() < Date.now());

/** The product of the page for the vehicle and the store of this moment: never the fitment or the price of another one. */
export function useProduct(page: ProductPageProps) {
  const { params } = page.route;
  const shoppingKey = useAppSelector(getShoppingKey);
  const [answer, setAnswer] = useState<Answer | undefined>(
    () => params.product && { product: params.product, prices: 'known', shoppingKey },
  );

  const load = useLoadForShopping(async (isCurrent) => {
    const requestKey = getShoppingKey(getState());
    const show = (next: Omit<Answer, 'shoppingKey'>) =>
      isCurrent() && setAnswer({ ...next, shoppingKey: requestKey });
    // What is shown whole gives way only to what is whole.
    const isWhole = answer?.shoppingKey === requestKey && answer.prices === 'known';
    const showPart: typeof show = (next) => !isWhole && show(next);
    let early: ProductDetails | undefined;
    try {
      // A failure closes the page, and a phone may just be between two networks.
      const product = await retryOnce(async () =>
        requestProduct(params, (found) => {
          early = found;
          showPart({ product: found, prices: 'loading' });
        }),
      );
      show(product ? { product, prices: 'known' } : { failure: 'missing' });
    } catch {
      showPart(early ? { product: early, prices: 'failed' } : { failure: 'failed' });
    }
  }, answer?.shoppingKey);

  // Nobody shall read that they have no vehicle or store only because these are yet to come.
  const isUnknown = useIsShoppingLoading();

  const current = !isUnknown && answer?.shoppingKey === shoppingKey ? answer : undefined;
  const { product, prices = 'loading', failure } = current ?? {};
  const movedTo = product?.redirectURL;
  useDetour(page, failure, movedTo);
  useOnReturn(() => {
    if (product && prices === 'known' && isTooLate(product)) void load();
  });

  /** Asks anew for price and stock. What is known stays in sight until then. */
  const reload = () => {
    if (current?.prices === 'failed') setAnswer({ ...current, prices: 'loading' });
    void load();
  };
  return {
    product: movedTo ? undefined : product,
    /** What stays true for every vehicle and store. Before the first answer, what the customer has pressed. */
    known: {
      name: answer?.product?.name ?? params.title ?? '',
      images: answer?.product?.images ?? (params.imageUrl ? [params.imageUrl] : []),
    },
    prices,
    reload,
  };
}
