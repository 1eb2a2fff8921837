import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useAppSelector } from '@/core/store/hooks';
import { appStack } from '@/navigation/stack/appStack';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import type { DealRoutes } from '../state/dealRoutes';
import { DealDetailsScreen } from './details/DealDetailsScreen';
import { DealsAndBundlesScreen } from './list/DealsAndBundlesScreen';
import { SwapDealItemScreen } from './SwapDealItemScreen';

const Stack = createStackNavigator<DealRoutes>();

/** The screens for choosing a deal. Callers name the first screen. */
export function DealsNavigator() {
  // A deal is only valid for one vehicle, store and day. If one of them changes, the deals close.
  const shoppingKey = useAppSelector(getShoppingKey);
  const [openedFor] = useState(shoppingKey);
  useCloseWhen(shoppingKey !== openedFor);

  return (
    <Stack.Navigator {...appStack} screenOptions={{ headerShown: false, animation: 'none' }}>
      <Stack.Screen
        name="DealsAndBundlesScreen"
        component={DealsAndBundlesScreen}
        options={{ title: 'Deals and Bundles' }}
      />
      <Stack.Screen
        name="DealDetailsScreen"
        component={DealDetailsScreen}
        options={{ title: 'Deal Details' }}
      />
      <Stack.Screen
        name="SwapDealItemScreen"
        component={SwapDealItemScreen}
        options={{ title: 'Swap Your Item' }}
      />
    </Stack.Navigator>
  );
}
