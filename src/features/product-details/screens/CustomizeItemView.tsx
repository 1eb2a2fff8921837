import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { SitePage } from '@/components/kv-mobile-components/web-view/SitePage';
import { useAppDispatch } from '@/core/store/hooks';
import { refreshCartThunk } from '@/features/cart/state/cartThunks';
import type { RootRoutes } from '@/navigation/routes';
import { getPageAddress } from '../api/getPageAddress';

/** The page on the web site where a part is made to order. It knows the customer, so it fills the same cart. */
export function CustomizeItemView({ route, navigation }: StackScreenProps<RootRoutes, 'CustomizeItemView'>) {
  const dispatch = useAppDispatch();

  useEffect(() => () => void dispatch(refreshCartThunk(true)), [dispatch]);

  return (
    <SitePage uri={getPageAddress(route.params.skuUrl)} closeLabel="Close" onClose={navigation.goBack} />
  );
}
