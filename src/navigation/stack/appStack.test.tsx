import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appStack } from './appStack';

test('a screen with a fault leaves the app alive, and can be tried again', () => {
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
