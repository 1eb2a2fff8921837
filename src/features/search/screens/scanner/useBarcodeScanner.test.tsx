import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { type ReactNode, useLayoutEffect } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { getCurrentAlert, pressAlertButton } from '@/platform/alert/alertQueue';
import { type BarcodeScannerProps, useBarcodeScanner } from './useBarcodeScanner';

const navigation = { isFocused: () => true, addListener: () => () => {} };
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation as never}>
    <Provider store={store}>{children}</Provider>
  </NavigationContext>
);

test('a code that stays in view is handled once, even if the camera reports it before the screen has rendered', async () => {
  const props = { navigation, route: {} } as unknown as BarcodeScannerProps;
  const useScannerInSight = () => {
    const { isLoading, onCode } = useBarcodeScanner(props);
    useLayoutEffect(() => {
      if (!isLoading) onCode({ symbology: 'qrcode', data: 'https://www.kestrova.example' });
    });
  };
  renderHook(useScannerInSight, { wrapper });
  const wait = () => act(() => jest.advanceTimersByTimeAsync(5000));
  await wait();
  const alert = getCurrentAlert();
  expect(alert?.message).toBe('Sorry, could not find product with barcode.');
  // Outside of `act`, React schedules renders and effects separately, as it does on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  pressAlertButton(alert!.buttons[0]!);
  for (let turn = 0; turn < 20; turn++) await new Promise((next) => setImmediate(next));
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  await wait();
  expect(getCurrentAlert()).toBeUndefined();
});
