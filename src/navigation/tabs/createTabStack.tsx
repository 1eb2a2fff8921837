import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';
import type { BrowsingTab, ProductRoutes } from '../routes';
import { appStack } from '../stack/appStack';
import { calmAnimation } from '../stack/calmAnimation';
import { SearchScreens } from './SearchScreens';

const Stack = createStackNavigator<ParamListBase>();

interface TabScreen<Params> {
  component: ComponentType<never>;
  options?: ComponentProps<typeof Stack.Screen>['options'];
  getId?: (route: { params: Params }) => string | undefined;
  initialParams?: Params;
}

const getTabOptions = (): StackNavigationOptions => ({ animation: calmAnimation(), headerShown: false });

/** The stack of a tab: its own screens, the first of which the tab starts with, and those for browsing products. */
export function createTabStack<Routes extends ProductRoutes>(
  tab: BrowsingTab,
  screens: { [Name in Exclude<keyof Routes, keyof ProductRoutes>]: TabScreen<Routes[Name]> },
) {
  const ownScreens = Object.entries(screens as unknown as Record<string, TabScreen<object | undefined>>).map(
    ([name, screen]) => ({
      name,
      component: screen.component as ComponentType,
      options: screen.options,
      getId: screen.getId as ((route: { params?: object }) => string | undefined) | undefined,
      initialParams: screen.initialParams,
    }),
  );

  return function TabStack() {
    return (
      <Stack.Navigator {...appStack} screenOptions={getTabOptions}>
        {ownScreens.map((screen) => (
          <Stack.Screen key={screen.name} {...screen} />
        ))}
        {SearchScreens(tab, Stack.Screen)}
      </Stack.Navigator>
    );
  };
}
