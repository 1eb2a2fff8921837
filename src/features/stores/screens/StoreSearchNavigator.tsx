/*
 * Sets up a stack of four screens for finding stores and reading about them, without the
 * navigator's own headers. The caller may name the first screen through initialRoute; without it,
 * or without any params, the stack starts at StoreSearch. The animation is asked for inside the
 * options function, so withReducedMotion runs whenever the options are worked out.
 */
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import type { RootRoutes, StoreSearchRoutes } from '@/navigation/routes';
import { withReducedMotion } from '@/navigation/stack/animations';
import { appStack } from '@/navigation/stack/appStack';
import { NearbyStoresScreen } from './nearby-stores/NearbyStoresScreen';
import { StoreDetailsInfo } from './store-details/StoreDetailsInfo';
import { StoreDetailsScreen } from './store-details/StoreDetailsScreen';
import { StoreSearchScreen } from './store-search/StoreSearchScreen';

/**
 * Created once, outside the component: a new stack on each render would be a new component type,
 * and its screens would lose their state.
 */
const Stack = createStackNavigator<StoreSearchRoutes>();

/** The screens for choosing a store, with the details of stores. They open above the tabs. */
export const StoreSearchNavigator = ({ route }: StackScreenProps<RootRoutes, 'StoreSearchModal'>) => (
  <Stack.Navigator
    {...appStack}
    initialRouteName={route.params?.initialRoute ?? 'StoreSearch'}
    screenOptions={() => ({ headerShown: false, animation: withReducedMotion() })}
  >
    <Stack.Screen name="StoreDetailsInfo" component={StoreDetailsInfo} options={{ title: 'Store Details' }} />
    <Stack.Screen name="StoreSearch" component={StoreSearchScreen} options={{ title: 'Select A Store' }} />
    <Stack.Screen name="NearbyStores" component={NearbyStoresScreen} options={{ title: 'Nearby Stores' }} />
    <Stack.Screen name="StoreDetails" component={StoreDetailsScreen} options={{ title: 'Store' }} />
  </Stack.Navigator>
);
