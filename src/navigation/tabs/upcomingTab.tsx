/*
 * Builds a placeholder stack for a tab from nothing but its route names. The first name gets
 * `FirstScreen` and the others get `UpcomingScreen`, so the order of the keys decides where the
 * tab starts. Because each name is registered, navigating to it opens a placeholder instead of
 * going unhandled.
 */
import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import type { RouteNames } from '../routes';
import { UpcomingScreen } from '../screens/UpcomingScreen';
import { UpcomingTabScreen } from '../screens/UpcomingTabScreen';
import { screenLayout } from '../stack/screenLayout';

const Stack = createStackNavigator<ParamListBase>();

const options: StackNavigationOptions = { headerShown: false, cardStyle: { backgroundColor: colors.white } };

/** A tab whose feature isn't built yet, with the routes that links and other features already open in it. */
export const createUpcomingTab = <Routes extends ParamListBase>(
  names: RouteNames<Routes>,
  FirstScreen: ComponentType = UpcomingTabScreen,
) =>
  function UpcomingTab() {
    // `Object.keys` keeps the order in which names were written, so a caller has to put its start
    // screen before any names it spreads in: with `Home` first, `Home` has index 0.
    return (
      <Stack.Navigator screenOptions={options} screenLayout={screenLayout}>
        {Object.keys(names).map((name, index) => (
          <Stack.Screen key={name} name={name} component={index === 0 ? FirstScreen : UpcomingScreen} />
        ))}
      </Stack.Navigator>
    );
  };
