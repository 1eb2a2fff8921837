import { useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { getShoppingKey } from '@/core/shopping/shoppingKey';
import { useAppSelector } from '@/core/store/hooks';
import { appStack } from '@/navigation/stack/appStack';
import { whenFocused } from '@/navigation/whenFocused';
import type { DealRoutes } from '../state/dealRoutes';
import { DealDetailsScreen } from './details/DealDetailsScreen';
import { DealsAndBundlesScreen } from './list/DealsAndBundlesScreen';
import { SwapDealItemScreen } from './swap/SwapDealItemScreen';

const Stack = createStackNavigator<DealRoutes>();

/** A deal is made of parts for one vehicle. Once another phone has chosen another one, the page beneath says so. */
function useCloseWithVehicle() {
  const navigation = useNavigation();
  const shoppingKey = useAppSelector(getShoppingKey);
  const [openedFor] = useState(shoppingKey);
  const isOutdated = shoppingKey !== openedFor;
  useEffect(() => {
    if (isOutdated) whenFocused(navigation, navigation.goBack);
  }, [isOutdated, navigation]);
}

/** From the deals of a part to one of them in the cart. Whoever opens it names the screen. */
export function DealsNavigator() {
  useCloseWithVehicle();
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
