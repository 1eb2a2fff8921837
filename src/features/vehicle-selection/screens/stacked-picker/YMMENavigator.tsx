import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import { withReducedMotion } from '@/navigation/stack/animations';
import { appStack } from '@/navigation/stack/appStack';
import type { YMMERoutes } from '../../state/ymmeRoutes';
import { YmmeNavigationHeader } from './YmmeNavigationHeader';
import { YmmeScreen } from './YmmeScreen';

const Stack = createStackNavigator<YMMERoutes>();

const header = ({ navigation, route }: StackHeaderProps) => (
  <YmmeNavigationHeader navigation={navigation} route={route} />
);

/** The older picker. Each step is a screen of its own on the stack. */
export const YMMENavigator = () => (
  <Stack.Navigator
    {...appStack}
    initialRouteName="YMMEYear"
    screenOptions={() => ({ header, animation: withReducedMotion() })}
  >
    <Stack.Screen name="YMMEYear" component={YmmeScreen} />
    <Stack.Screen name="YMMEMake" component={YmmeScreen} />
    <Stack.Screen name="YMMEModel" component={YmmeScreen} />
    <Stack.Screen name="YMMEEngine" component={YmmeScreen} />
  </Stack.Navigator>
);
