import { createStackNavigator } from '@react-navigation/stack';
import { withReducedMotion } from '@/navigation/stack/animations';
import { appStack } from '@/navigation/stack/appStack';
import type { FilterRoutes } from '../../state/filterRoutes';
import { FilterCategoryScreen } from './FilterCategoryScreen';
import { FilterModal } from './FilterModal';
import { QuickFilterModal } from './QuickFilterModal';

const Stack = createStackNavigator<FilterRoutes>();

export const FilterModalNavigator = () => (
  <Stack.Navigator
    {...appStack}
    screenOptions={() => ({ headerShown: false, animation: withReducedMotion() })}
  >
    <Stack.Screen name="FilterModal" component={FilterModal} />
    <Stack.Screen name="QuickFilterModal" component={QuickFilterModal} />
    <Stack.Screen name="FilterCategoryScreen" component={FilterCategoryScreen} />
  </Stack.Navigator>
);
