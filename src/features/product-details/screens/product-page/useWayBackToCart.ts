import { useEffect } from 'react';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { ProductPageProps } from './useProduct';

/** Opens the cart again for who goes back from a part that was opened out of it: the cart has closed for that. */
export function useWayBackToCart({ navigation, route }: ProductPageProps): void {
  const { cartTab } = route.params;
  useEffect(() => {
    if (!cartTab) return undefined;
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      const isStepBack = action.type === 'GO_BACK' || action.type === 'POP';
      // After the step itself, which would close it.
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
