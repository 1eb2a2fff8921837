import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { createStackNavigator, StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';

export type StackScreen = ReturnType<typeof createStackNavigator<ParamListBase>>['Screen'];

interface TabScreen<Params> {
  component: ComponentType<never>;
  /** Routes with the same name but different ids are different screens. */
  getId?: (route: { params: Params }) => string | undefined;
  options?:
    | StackNavigationOptions
    | ((screen: {
        navigation: NavigationProp<ParamListBase>;
        route: { params: Params };
      }) => StackNavigationOptions);
  initialParams?: Params;
}

/** The screens of a tab. The types check each one against its route. */
export type TabScreens<Routes> = { [Name in keyof Routes]: TabScreen<Routes[Name]> };

/** Without the parameter types, which the stack can't check. */
export const toStackRoutes = <Routes extends object>(screens: TabScreens<Routes>) =>
  Object.entries<object>(screens).map(
    ([name, screen]) => ({ name, ...screen }) as ComponentProps<StackScreen>,
  );
