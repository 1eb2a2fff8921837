import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { Keyboard, useWindowDimensions } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useAppSelector } from '@/core/store/hooks';
import type { CartTabRoutes } from '@/navigation/routes';
import { screenLayout } from '@/navigation/stack/appStack';
import { saveForLaterCountSelector } from '../state/saveForLaterSlice';
import { canSwipeTabs } from './canSwipeTabs';
import { CartScreen } from './cart/CartScreen';
import { SaveForLaterScreen } from './saved/SaveForLaterScreen';
import { TabBarLabel } from './TabBarLabel';

const Tabs = createMaterialTopTabNavigator<CartTabRoutes>();

const getOptions = (title: string, name: string, count: number | null) => ({
  title,
  tabBarLabel: ({ focused }: { focused: boolean }) => (
    <TabBarLabel count={count} focused={focused}>
      {title}
    </TabBarLabel>
  ),
  tabBarAccessibilityLabel: `${name} ${count ?? 0} ${count === 1 ? 'item' : 'items'}`,
});

/** The cart, and what is kept for another time. Both load at once. */
export function CartNavigator() {
  const cartCount = useAppSelector((state) => state.cart.cartCount);
  const savedCount = useAppSelector(saveForLaterCountSelector);
  const { width } = useWindowDimensions();
  return (
    <Tabs.Navigator
      // Or the first picture shows the names of both tabs in one heap.
      initialLayout={{ width }}
      screenLayout={screenLayout}
      // Left to itself, it also takes the keyboard from the checkout above as soon as it is hidden.
      keyboardDismissMode="on-drag"
      screenListeners={{ tabPress: () => Keyboard.dismiss() }}
      screenOptions={{
        lazy: false,
        swipeEnabled: canSwipeTabs,
        tabBarIndicatorStyle: { height: 3, backgroundColor: colors.orange2 },
        tabBarStyle: { backgroundColor: colors.white },
      }}
    >
      <Tabs.Screen name="CartTab" component={CartScreen} options={getOptions('Cart', 'Cart', cartCount)} />
      <Tabs.Screen
        name="SavedForLater"
        component={SaveForLaterScreen}
        options={getOptions('Saved for Later', 'Saved for later', savedCount)}
      />
    </Tabs.Navigator>
  );
}
