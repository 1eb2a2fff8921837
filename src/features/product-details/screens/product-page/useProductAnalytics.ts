/*
 * Reports product views through three effects that share one product record. The first tracks the
 * screen on each focus, while the other two send a personalisation event and an AppsFlyer event
 * when the record changes. None of them sends anything without a product, so the hooks can run
 * from the first render on. `useProductAnalytics` already includes the focus effect, so calling
 * both hooks in one component would track the screen twice.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import { createPDPAnalyticsData } from '@/analytics/payloads/productDetailData';
import { ProductFindingMethod } from '@/analytics/payloads/productFinding';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { SCREENS } from '@/analytics/screens/screens';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { useAppSelector } from '@/core/store/hooks';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { NavigationHistory } from '@/navigation/navigationHistory';
import type { ProductRoutes } from '@/navigation/routes';
import type { ProductDetails } from '../../state/productDetailsRecords';

type Params = ProductRoutes['ProductDetails'];

/**
 * A condition that fails spreads nothing, so its keys are absent. The order matters because later
 * keys win: after a scan, `searchType` replaces one that the search info may have set.
 */
const createView = (product: ProductDetails, params: Params) => ({
  ...createPDPAnalyticsData(product),
  ...(NavigationHistory.getPreviousScreen() === 'SearchModal' &&
    SCREENS.createSearchInfo(1, product.name, params.searchType)),
  ...(params.productFindingMethod === ProductFindingMethod.ScanToSearch && {
    productBarcode: params.productBarcode,
    searchType: ProductFindingMethod.ScanToSearch,
    event_name: 'successfulSearch',
  }),
  ...(params.productFindingMethod && {
    productFindingMethod: params.productFindingMethod,
    pfmLocation: params.productFindingMethodLocation,
  }),
});

/** Reports each view of the page, also after a return to it. */
export function useAnalyticsFocusEffect(
  product: ProductDetails | undefined,
  params: Params,
  addMonetateEvent: AddMonetateEvent,
): void {
  const { id } = product ?? {};
  const { productFindingMethod } = params;
  useFocusEffect(
    useCallback(() => {
      // Once the product arrives, its `id` changes the callback, and the effect runs again if the
      // screen has focus. The callback keeps the record it was created with until one of its
      // dependencies changes.
      if (!product) return;
      const screen = SCREENS.createProductDetailScreenInfo(product.name);
      void trackScreen(screen, createView(product, params), (event) => addMonetateEvent(event, true));
      // A new record of the same product isn't a new view.
      // oxlint-disable-next-line react/exhaustive-deps
    }, [id, productFindingMethod, addMonetateEvent]),
  );
}

/** Reports the viewed part to all analytics services. `product` is undefined until its price is known. */
export function useProductAnalytics(
  product: ProductDetails | undefined,
  params: Params,
  addMonetateEvent: AddMonetateEvent,
): void {
  const vehicleId = useAppSelector(getDefaultVehicle)?.catalogVehicleId;
  useAnalyticsFocusEffect(product, params, addMonetateEvent);

  // Depends on the record itself, not on its `id`, so a newly loaded record or another vehicle
  // sends the event again. For example, `recordType` 'nonapp' without a vehicle gives 'true' and
  // '0'; without a `recordType`, the custom variables are left out.
  useEffect(() => {
    if (!product) return;
    const { skuNumber, recordType } = product;
    addMonetateEvent(
      {
        productDetailView: [skuNumber],
        ...(recordType && {
          customVariables: [
            { variable: 'nonApp', value: String(recordType === 'nonapp') },
            { variable: 'vehicleId', value: vehicleId || '0' },
          ],
        }),
      },
      true,
    );
  }, [product, vehicleId, addMonetateEvent]);

  // All four values must be present, and a price of 0 counts as missing.
  useEffect(() => {
    const { price, skuNumber, id, categoryId } = product ?? {};
    if (price && skuNumber && id && categoryId)
      void logAppsFlyerEvent('af_content_view', {
        af_price: price,
        af_content: skuNumber,
        af_content_id: id,
        af_content_type: categoryId,
      });
  }, [product]);
}
