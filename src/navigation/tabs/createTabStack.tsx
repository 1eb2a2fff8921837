/*
 * Makes the navigator component for one tab. The tab's own screens are turned into routes once,
 * when `createTabStack` is called, and each render puts them before the shared product screens.
 * Call it at module level: each call returns a new component type, which would mount the stack
 * afresh if it were made during a render.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { BrowsingTab, ProductRoutes } from '../routes';
import { withReducedMotion } from '../stack/animations';
import { appStack } from '../stack/appStack';
import { SearchScreens } from './SearchScreens';
import { type TabScreens, toStackRoutes } from './toStackRoutes';

/**
 * All tabs can share this one object, because the history belongs to each rendered
 * `Stack.Navigator`.
 */
const Stack = createStackNavigator<ParamListBase>();

/**
 * As a function, it asks `withReducedMotion` whenever the options are worked out, not just once at
 * load. Headers stay hidden unless a screen sets `headerShown`.
 */
const getTabOptions = (): StackNavigationOptions => ({ animation: withReducedMotion(), headerShown: false });

/** The stack of a tab: its own screens and the product screens. The tab starts with the first one. */
export function createTabStack<Routes extends ProductRoutes>(
  tab: BrowsingTab,
  screens: TabScreens<Omit<Routes, keyof ProductRoutes>>,
) {
  const ownScreens = toStackRoutes(screens);
  return function TabStack() {
    // `SearchScreens` is called, not rendered as an element, because a navigator accepts only
    // screens, groups and fragments as children.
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
