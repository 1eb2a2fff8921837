import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { createContext, use } from 'react';
import { getCurrentScreen, getPreviousScreen, setCurrentScreen } from '../reporting/screenState';
import { screenDescriptors } from './screenDescriptors';
import { trackScreen } from './trackScreen';
import { useCurrentScreenOnReturn, useReportScreen } from './useReportScreen';

jest.mock('./trackScreen');

const { Account, HomeScreen, SearchScreen, VehicleScreen, WarrantyScreen } = screenDescriptors;

const Home = () => {
  useCurrentScreenOnReturn(HomeScreen);
  return null;
};

const AccountPage = () => {
  useCurrentScreenOnReturn(Account, true);
  return null;
};

test('a screen is current again when the screen above it closes', async () => {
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
  expect(getCurrentScreen()).toBe(VehicleScreen); // the screen hasn't reported itself yet

  const visitSearch = () => {
    act(() => navigation.navigate('Search'));
    act(() => navigation.goBack());
  };
  setCurrentScreen(SearchScreen);
  visitSearch();
  expect(getCurrentScreen()).toBe(HomeScreen);
  visitSearch();
  expect(getPreviousScreen()).toBe(SearchScreen);

  // Opened without a press of its tab.
  act(() => navigation.navigate('Account'));
  expect(getCurrentScreen()).toBe(Account);
});

test('a view whose data arrives late is reported once, when the screen has the focus', () => {
  const Answer = createContext(false);
  const Warranties = () => {
    useReportScreen(WarrantyScreen, {}, use(Answer));
    return null;
  };
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<{ Warranties: undefined; Search: undefined }>();
  const createApp = (hasAnswer: boolean) => (
    <Answer value={hasAnswer}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Warranties" component={Warranties} />
          <Stack.Screen name="Search" component={() => null} />
        </Stack.Navigator>
      </NavigationContainer>
    </Answer>
  );
  const { rerender } = render(createApp(false));
  act(() => navigation.navigate('Search'));
  rerender(createApp(true));
  expect(trackScreen).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  act(() => navigation.navigate('Search'));
  act(() => navigation.goBack());
  expect(trackScreen).toHaveBeenCalledTimes(1);
});
