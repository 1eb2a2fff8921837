import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import type { BackListener } from '@/platform/back/types';
import { BottomSheetWrapper } from './BottomSheetWrapper';

jest.mock('@/analytics/reporting/trackEvent', () => ({ trackEvent: jest.fn() }));
const mockBackListeners = new Set<BackListener>();
jest.mock('@/platform/back', () => ({
  addBackListener: (listener: BackListener) => {
    mockBackListeners.add(listener);
    return () => mockBackListeners.delete(listener);
  },
}));

const { Navigator, Screen } = createStackNavigator();

async function showSheet(frame: Partial<ComponentProps<typeof BottomSheetWrapper>> = {}) {
  render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Page' }, { name: 'Sheet' }] }}>
      <Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Screen name="Page">{() => <Text>Page</Text>}</Screen>
        <Screen name="Sheet">
          {({ navigation }) => (
            <BottomSheetWrapper {...frame} navigation={navigation}>
              <Text>Terms</Text>
            </BottomSheetWrapper>
          )}
        </Screen>
      </Navigator>
    </NavigationContainer>,
  );
  await act(() => jest.advanceTimersByTimeAsync(500));
}
const isOpen = async () => {
  await act(() => jest.advanceTimersByTimeAsync(500));
  return screen.queryByText('Terms') !== null;
};
const pressBack = () => {
  let isHandled = false;
  act(() => {
    isHandled = [...mockBackListeners].some((listener) => listener());
  });
  return isHandled;
};

test('the close button, a press above the sheet and the back button close it, and only the close button is reported', async () => {
  await showSheet();
  fireEvent.press(screen.getByTestId('bottom-sheet-pressable', { includeHiddenElements: true }));
  expect(await isOpen()).toBe(false);
  expect(pressBack()).toBe(false);

  await showSheet();
  expect(pressBack()).toBe(true);
  expect(await isOpen()).toBe(false);
  expect(trackEvent).not.toHaveBeenCalled();

  await showSheet();
  fireEvent.press(screen.getByTestId('bottom-sheet-close-button'));
  expect(await isOpen()).toBe(false);
  expect(jest.mocked(trackEvent).mock.calls).toEqual([['Close(X) Interaction']]);
});

test('a sheet that needs an answer stays open when the customer goes back', async () => {
  await showSheet({ hideCloseButton: true, gestureEnabled: false, hardwareBackEnabled: false });
  expect(screen.queryByTestId('bottom-sheet-pressable', { includeHiddenElements: true })).toBeNull();
  expect(screen.queryByTestId('bottom-sheet-close-button')).toBeNull();
  expect(pressBack()).toBe(true);
  expect(await isOpen()).toBe(true);
});
