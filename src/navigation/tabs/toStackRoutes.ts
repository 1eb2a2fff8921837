import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { createStackNavigator, StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps, ComponentType } from 'react';

export type StackScreen = ReturnType<typeof createStackNavigator<ParamListBase>>['Screen'];

interface TabScreen<Params> {
  component: ComponentType<never>;
  /** What makes two routes of this name in one stack different ones. */
  getId?: (route: { params: Params }) => string | undefined;
  options?:
    | StackNavigationOptions
    | ((screen: {
        navigation: NavigationProp<ParamListBase>;
        route: { params: Params };
      }) => StackNavigationOptions);
  initialParams?: Params;
}

/** The screens in the stack of a tab, each checked against its route. */
export type TabScreens<Routes> = { [Name in keyof Routes]: TabScreen<Routes[Name]> };

/** The same for the stack, which can't know the parameters of each route. */
export const toStackRoutes = <Routes extends object>(screens: TabScreens<Routes>) =>
  Object.entries<object>(screens).map(
    ([name, screen]) => ({ name, ...screen }) as ComponentProps<StackScreen>,
  );
