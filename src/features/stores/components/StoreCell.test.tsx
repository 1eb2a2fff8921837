/*
 * Checks that a rendered cell doesn't keep an outdated "Open" label after time has passed in the
 * background. The test controls both the clock and the app's state, and calls the registered
 * listeners by hand.
 */
import { act, render, screen } from '@testing-library/react-native';
import * as appState from '@/platform/app-state';
import type { AppStateStatus } from '@/platform/app-state/types';
import type { StoreRecord } from '../state/storeRecords';
import { StoreCell } from './StoreCell';

const day = { open: '7:30 am', close: '9:00 pm' };
const store = {
  status: true,
  address: '7310 Dodge St',
  city: 'OMAHA',
  state: 'NE',
  zipCode: '68114',
  hoursTue: day,
  hoursWed: day,
} as StoreRecord;

test('the list updates whether a store is open when the app returns to the foreground', () => {
  const state = jest.spyOn(appState, 'getAppState').mockReturnValue('active');
  const listen = jest.spyOn(appState, 'addAppStateListener');
  // The mocked state changes before the listeners run, so one that reads it sees the new value.
  const setAppState = (next: AppStateStatus) => {
    state.mockReturnValue(next);
    act(() => listen.mock.calls.forEach(([listener]) => listener(next)));
  };
  // Month 2 is March, and this day is a Tuesday: 16:00 lies within 7:30 to 21:00, and 23:00
  // doesn't.
  jest.setSystemTime(new Date(2027, 2, 2, 16));
  render(<StoreCell store={store} />);
  expect(screen.getByText('Open')).toBeTruthy();

  setAppState('background');
  jest.setSystemTime(new Date(2027, 2, 2, 23));
  setAppState('active');
  expect(screen.getByText('Closed')).toBeTruthy();
});
