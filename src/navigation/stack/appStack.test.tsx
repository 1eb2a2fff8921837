import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appStack } from './appStack';

test('closing a sheet twice does not close the screen below', () => {
  const Sheet = ({ navigation }: { navigation: { goBack: () => void } }) => (
    <Text onPress={navigation.goBack}>Close</Text>
  );
  const Stack = createStackNavigator();
  const routes = [{ name: 'Home' }, { name: 'Cart' }, { name: 'Sheet' }];
  render(
    <NavigationContainer initialState={{ index: 2, routes }}>
      <Stack.Navigator {...appStack} screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Home">{() => <Text>Welcome</Text>}</Stack.Screen>
        <Stack.Screen name="Cart">{() => <Text>Checkout</Text>}</Stack.Screen>
        <Stack.Screen name="Sheet" component={Sheet} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const close = screen.getByText('Close');
  act(() => {
    fireEvent.press(close);
    fireEvent.press(close);
  });
  expect(screen.getByText('Checkout')).toBeTruthy();
});

test('an error in a screen does not crash the app, and the screen can be tried again', () => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  const Warranty = () => {
    if (isBroken) throw new Error('No store');
    return <Text>Lifetime Warranty</Text>;
  };
  const Stack = createStackNavigator();
  render(
    <NavigationContainer>
      <Stack.Navigator {...appStack}>
        <Stack.Screen name="Warranty" component={Warranty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('Sorry, there was an issue on our end.')).toBeTruthy();

  isBroken = false;
  fireEvent.press(screen.getByText('Refresh'));
  expect(screen.getByText('Lifetime Warranty')).toBeTruthy();
  consoleError.mockRestore();
});
