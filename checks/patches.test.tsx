/*
 * Checks two behaviours of installed packages through rendered components: a bottom sheet removes
 * its window listeners, and a vertical stack waits for a movement of 7.9.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, screen } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';
import { PanGestureHandler } from 'react-native-gesture-handler';
import { BottomSheet } from '@/design-system/bottom-sheet/BottomSheet';

test('a closed sheet stops listening to the size of the window', () => {
  const remove = jest.fn();
  // All subscriptions share one `remove`, so its calls can be compared with the number of
  // subscriptions.
  const listen = jest.spyOn(Dimensions, 'addEventListener').mockReturnValue({ remove } as never);
  const sheet = render(
    <BottomSheet snapPoints={['50%']}>
      <Text>Menu</Text>
    </BottomSheet>,
  );
  // Without this, a sheet that never listens would pass with 0 removals for 0 listeners.
  expect(listen).toHaveBeenCalled();
  sheet.unmount();
  expect(remove).toHaveBeenCalledTimes(listen.mock.calls.length);
});

test('a tap in a sheet may move by as much as Android allows before the stack drags the sheet down', () => {
  const Stack = createStackNavigator();
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ gestureDirection: 'vertical' }}>
        <Stack.Screen name="Sheet" component={Text} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.UNSAFE_getByType(PanGestureHandler).props.activeOffsetY).toBe(7.9);
});
