import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { leaveScreen } from '@/navigation/leaveScreen';
import { getSkuFromPDPUrl } from '@/navigation/links/getSkuFromPDPUrl';
import { toWebSitePath } from '@/navigation/links/webSite';
import { showAlert } from '@/platform/alert';
import type { ProductPageProps } from './useProduct';

const alerts = {
  missing: ['No Results', 'Sorry, could not find the product you are looking for.'],
  failed: ['Kestrova', 'Something went wrong. Please try again later'],
} as const;

export type Failure = keyof typeof alerts;

/** Opens the new page after a redirect. Without a product, shows an alert and closes the page. */
export function useRedirect(
  { navigation, route: { params } }: ProductPageProps,
  failure?: Failure,
  movedTo?: string,
): void {
  // Only on the visible screen. A hidden one waits until the customer comes back.
  useFocusEffect(
    useCallback(() => {
      const seoUrl = toWebSitePath(movedTo);
      // A redirect to the same page would never end.
      if (seoUrl && seoUrl !== params.seoUrl) {
        const skuNumber = getSkuFromPDPUrl(seoUrl);
        const { productFindingMethod } = params;
        navigation.replace('ProductDetails', { seoUrl, skuNumber, productFindingMethod, fadeIn: true });
      } else if (failure ?? movedTo) {
        const [title, text] = alerts[failure ?? 'missing'];
        showAlert(title, text, [{ text: 'OK', onPress: () => leaveScreen(navigation) }]);
      }
    }, [failure, movedTo, navigation, params]),
  );
}
