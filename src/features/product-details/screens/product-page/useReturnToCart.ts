import { useEffect } from 'react';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { ProductPageProps } from './useProduct';

/**
 * Opens the cart again when the customer goes back from a part that was opened from the cart. The cart had closed to
 * show the part.
 */
export function useReturnToCart({ navigation, route }: ProductPageProps): void {
  const { cartTab } = route.params;
  useEffect(() => {
    if (!cartTab) return undefined;
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      const isStepBack = action.type === 'GO_BACK' || action.type === 'POP';
      // The step back would close the cart, so the cart opens after it.
      if (isStepBack)
        queueMicrotask(() =>
          appNavigationContainerRef.navigate('PurchaseModal', {
            screen: 'Cart',
            params: { screen: cartTab },
          }),
        );
    });
  }, [cartTab, navigation]);
}
