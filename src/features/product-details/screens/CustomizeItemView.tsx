import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { SitePage } from '@/components/kv-mobile-components/web-view/SitePage';
import { useAppDispatch } from '@/core/store/hooks';
import { refreshCartThunk } from '@/features/cart/state/cartThunks';
import type { RootRoutes } from '@/navigation/routes';
import { getPageUrl } from '../api/getPageUrl';

/**
 * The page on the web site where a custom-made part is configured. It has the session of the customer, so the part goes
 * into the same cart.
 */
export function CustomizeItemView({ route, navigation }: StackScreenProps<RootRoutes, 'CustomizeItemView'>) {
  const dispatch = useAppDispatch();

  useEffect(() => () => void dispatch(refreshCartThunk(true)), [dispatch]);

  return <SitePage uri={getPageUrl(route.params.skuUrl)} closeLabel="Close" onClose={navigation.goBack} />;
}
