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

/** Leads on when the page has moved, and back when there is nothing to show. */
export function useDetour(
  { navigation, route: { params } }: ProductPageProps,
  failure?: Failure,
  movedTo?: string,
): void {
  // Only of the screen that the customer sees: a hidden one waits until they come back.
  useFocusEffect(
    useCallback(() => {
      const seoUrl = toWebSitePath(movedTo);
      // A page that moves to itself would be asked for without end.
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
