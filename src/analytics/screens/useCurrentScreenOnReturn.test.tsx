import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { getCurrentScreen, getPreviousScreen, setCurrentScreen } from '@/analytics/reporting/screenState';
import { screenDescriptors } from './screenDescriptors';
import { useCurrentScreenOnReturn } from './useCurrentScreenOnReturn';

const { Account, HomeScreen, SearchScreen, VehicleScreen } = screenDescriptors;

const Home = () => {
  useCurrentScreenOnReturn(HomeScreen);
  return null;
};

const AccountPage = () => {
  useCurrentScreenOnReturn(Account, true);
  return null;
};

test('a screen is current again when what lay above it has closed', async () => {
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<{
    Home: undefined;
    Search: undefined;
    Account: undefined;
  }>();
  setCurrentScreen(VehicleScreen);
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Search" component={() => null} />
        <Stack.Screen name="Account" component={AccountPage} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(getCurrentScreen()).toBe(VehicleScreen); // it has yet to report itself

  const visitSearch = () => {
    act(() => navigation.navigate('Search'));
    act(() => navigation.goBack());
  };
  setCurrentScreen(SearchScreen);
  visitSearch();
  expect(getCurrentScreen()).toBe(HomeScreen);
  visitSearch();
  expect(getPreviousScreen()).toBe(SearchScreen);

  // Nobody has pressed its tab.
  act(() => navigation.navigate('Account'));
  expect(getCurrentScreen()).toBe(Account);
});
