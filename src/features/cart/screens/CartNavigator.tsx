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

/** The tabs "Cart" and "Saved for Later". Both load at once. */
export function CartNavigator() {
  const cartCount = useAppSelector((state) => state.cart.cartCount);
  const savedCount = useAppSelector(saveForLaterCountSelector);
  const { width } = useWindowDimensions();
  return (
    <Tabs.Navigator
      // Without the width, the first frame shows the names of both tabs on top of each other.
      initialLayout={{ width }}
      screenLayout={screenLayout}
      // By default, the hidden tabs would also close the keyboard of the checkout above them.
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
