import { createStackNavigator } from '@react-navigation/stack';
import { colors } from '@/components/kv-mobile-components';
import { calmAnimation } from '@/navigation/stack/calmAnimation';
import { returnToOpenScreens } from '@/navigation/stack/returnToOpenScreens';
import { screenLayout } from '@/navigation/stack/screenLayout';
import type { FilterRoutes } from '../../state/filterRoutes';
import { FilterCategoryScreen } from './FilterCategoryScreen';
import { FilterModal } from './FilterModal';
import { QuickFilterModal } from './QuickFilterModal';

const Stack = createStackNavigator<FilterRoutes>();

export const FilterModalNavigator = () => (
  <Stack.Navigator
    screenOptions={() => ({
      headerShown: false,
      animation: calmAnimation(),
      cardStyle: { backgroundColor: colors.white },
    })}
    screenLayout={screenLayout}
    UNSTABLE_router={returnToOpenScreens}
  >
    <Stack.Screen name="FilterModal" component={FilterModal} />
    <Stack.Screen name="QuickFilterModal" component={QuickFilterModal} />
    <Stack.Screen name="FilterCategoryScreen" component={FilterCategoryScreen} />
  </Stack.Navigator>
);
