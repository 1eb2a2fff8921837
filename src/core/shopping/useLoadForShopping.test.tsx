/*
 * Runs the hook against the real store and a fake navigation object, and counts how often it
 * loads. The helpers change the focus, the store or the vehicle, each of which may start a load or
 * hold one back. The steps of the first test build on each other, so their order matters. Both
 * tests share the store and the focus flag, which is why the second sets its own focus and vehicle
 * first.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { LOADING_TAGS } from '@/core/constants';
import { startLoading, stopLoading } from '@/core/store/loading';
import { store } from '@/core/store/store';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { updatePreferredStore } from '@/features/stores/state/storesSlice';
import { useLoadForShopping } from './useLoadForShopping';

/**
 * Keeps the latest listener for each event, so that `focus` can call it by hand.
 */
const listeners: Record<string, () => void> = {};
let isFocused = true;
const navigation = {
  isFocused: () => isFocused,
  addListener: (event: string, listener: () => void) => {
    listeners[event] = listener;
    return () => {};
  },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation as never}>
    <Provider store={store}>{children}</Provider>
  </NavigationContext>
);
const focus = (isOnTop: boolean) =>
  act(() => {
    // Set before the listener runs, as the hook also asks `isFocused` when its effect is renewed.
    // A vehicle chosen on a covered screen thus starts nothing.
    isFocused = isOnTop;
    listeners[isOnTop ? 'focus' : 'blur']?.();
  });
const readStore = () => {
  const details = { storeNumber: '2107' } as Parameters<typeof updatePreferredStore>[0];
  store.dispatch(updatePreferredStore(details));
};
const choose = (vehicleId: string) =>
  act(() => {
    const defaultVehicle = { vehicleId } as GarageVehicle;
    store.dispatch(setVehicleState({ defaultVehicle, hasFetchedOtherVehicles: true }));
  });

test('a new vehicle reloads the visible screen at once, and a covered one when it is on top again', async () => {
  const answers: (() => boolean)[] = [];
  renderHook(() => useLoadForShopping(async (isCurrent) => void answers.push(isCurrent)), { wrapper });
  // The first load doesn't wait for the vehicle or the store, because no key has been loaded yet.
  expect(answers).toHaveLength(1);

  // At the start of the app the store is known first, but there is only one load for both.
  act(readStore);
  expect(answers).toHaveLength(1);
  choose('camry');
  expect(answers).toHaveLength(2);
  expect(answers.map((isCurrent) => isCurrent())).toEqual([false, true]);

  focus(false);
  choose('ranger');
  // No newer load has started, but the answer is for the former vehicle.
  expect(answers.map((isCurrent) => isCurrent())).toEqual([false, false]);
  focus(true);
  // The key now has "ranger" while the last load was for "camry". The next blur and focus find the
  // same key and load nothing.
  expect(answers).toHaveLength(3);
  focus(false);
  focus(true);
  expect(answers).toHaveLength(3);

  act(() => void store.dispatch(startLoading(LOADING_TAGS.SIGN_OUT)));
  // This changes the key, but the load is held back until the sign-out tag is gone.
  choose('');
  expect(answers).toHaveLength(3);
  act(() => void store.dispatch(stopLoading(LOADING_TAGS.SIGN_OUT)));
  expect(answers).toHaveLength(4);

  // The day has changed.
  jest.useFakeTimers({ now: Date.now() + 24 * 60 * 60_000 });
  // The store number is the same as before. Only the day in the key differs.
  act(readStore);
  expect(answers).toHaveLength(5);
});

test('a dropped answer is loaded again, even for the same vehicle', async () => {
  focus(true);
  choose('camry');
  const replies: (() => void)[] = [];
  renderHook(() => useLoadForShopping(() => new Promise((resolve) => replies.push(resolve))), { wrapper });
  focus(false);
  choose('ranger');
  // The reply must settle while "ranger" is chosen: the hook then forgets the loaded key.
  // Otherwise "camry" would still count as loaded and the second load would not come.
  await act(async () => replies[0]!());
  choose('camry');
  focus(true);
  expect(replies).toHaveLength(2);
});
