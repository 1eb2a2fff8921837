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
import { type Failure, useRedirect } from './useRedirect';

export type ProductPageProps = InnerScreenProps<ProductRoutes, 'ProductDetails'>;

interface Answer {
  /** The vehicle and the store of the request. */
  shoppingKey: string;
  product?: ProductDetails;
  /** Prices load after the product, and may fail although the product has loaded. */
  prices?: 'loading' | 'loaded' | 'failed';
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

/** After its cut-off time, a part arrives later than the page says. */
const hasPassedCutOff = ({ fulfillmentOptions }: ProductDetails) =>
  fulfillmentOptions.some(({ fullfillmentCutOffDate: end }) => parseDateTime(end).valueOf() < Date.now());

/** The product for the current vehicle and store. It never has the fitment or the price for another one. */
export function useProduct(page: ProductPageProps) {
  const { params } = page.route;
  const shoppingKey = useAppSelector(getShoppingKey);
  const [answer, setAnswer] = useState<Answer | undefined>(
    () => params.product && { product: params.product, prices: 'loaded', shoppingKey },
  );

  const load = useLoadForShopping(async (isCurrent) => {
    const requestKey = getShoppingKey(getState());
    const show = (next: Omit<Answer, 'shoppingKey'>) =>
      isCurrent() && setAnswer({ ...next, shoppingKey: requestKey });
    // A complete product is only replaced by another complete one.
    const isComplete = answer?.shoppingKey === requestKey && answer.prices === 'loaded';
    const showPartial: typeof show = (next) => !isComplete && show(next);
    let partialProduct: ProductDetails | undefined;
    try {
      // A failure closes the page, so the request is retried: the phone may just be changing networks.
      const product = await retryOnce(async () =>
        requestProduct(params, (product) => {
          partialProduct = product;
          showPartial({ product, prices: 'loading' });
        }),
      );
      show(product ? { product, prices: 'loaded' } : { failure: 'missing' });
    } catch {
      showPartial(partialProduct ? { product: partialProduct, prices: 'failed' } : { failure: 'failed' });
    }
  }, answer?.shoppingKey);

  // While vehicle and store load, the page must not say that there are none.
  const isLoading = useIsShoppingLoading();

  const current = !isLoading && answer?.shoppingKey === shoppingKey ? answer : undefined;
  const { product, prices = 'loading', failure } = current ?? {};
  const movedTo = product?.redirectURL;
  useRedirect(page, failure, movedTo);
  useOnReturn(() => {
    if (product && prices === 'loaded' && hasPassedCutOff(product)) void load();
  });

  /** Loads price and stock again. The old ones stay visible until then. */
  const reload = () => {
    if (current?.prices === 'failed') setAnswer({ ...current, prices: 'loading' });
    void load();
  };
  return {
    product: movedTo ? undefined : product,
    /**
     * Name and pictures are the same for every vehicle and store. Before the first answer, they come from the pressed
     * tile.
     */
    basicInfo: {
      name: answer?.product?.name ?? params.title ?? '',
      images: answer?.product?.images ?? (params.imageUrl ? [params.imageUrl] : []),
    },
    prices,
    reload,
  };
}
