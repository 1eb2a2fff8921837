/*
 * Checks how the phone's `AlertHost` passes queued alerts to the system's `Alert`. The mock
 * records each alert and leaves it open until `pressFirst` answers it. The queue outlives a test,
 * so each one ends by answering its last alert.
 */
import { act, render } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AlertHost, showAlert } from '.';
import * as appState from '../app-state';

const show = jest.spyOn(Alert, 'alert').mockImplementation();
const getTitles = () => show.mock.calls.map(([title]) => title);
/**
 * The press changes the queue and so renders the host, hence `act`.
 */
const pressFirst = () => act(() => show.mock.lastCall?.[2]?.[0]?.onPress?.());
beforeEach(() => show.mockClear());

test('a phone shows the next alert when the previous one is answered', () => {
  const answer = jest.fn();
  render(<AlertHost />);
  act(() => {
    showAlert('First', 'Text', [{ text: 'Yes', onPress: answer }]);
    showAlert('Second');
  });
  expect(getTitles()).toEqual(['First']);

  pressFirst();
  expect(answer).toHaveBeenCalledTimes(1);
  expect(getTitles()).toEqual(['First', 'Second']);
  pressFirst();
});

test('an alert waits while the app is in the background', () => {
  const state = jest.spyOn(appState, 'getAppState').mockReturnValue('background');
  const listen = jest.spyOn(appState, 'addAppStateListener');
  render(<AlertHost />);
  act(() => showAlert('Your order failed'));
  expect(getTitles()).toEqual([]);

  state.mockReturnValue('active');
  // Calls the listener that the host registered last, which makes it read the mocked state again.
  act(() => listen.mock.lastCall?.[0]('active'));
  expect(getTitles()).toEqual(['Your order failed']);
  pressFirst();
});

// Both titles exceed 40 characters, the second with 53, so the app's name replaces them and they
// move into the message.
test.each([
  ['Something went wrong with account deletion. Please contact support', undefined],
  ['2018 Mercedes-Benz Sprinter 2500 3.0L V6 Turbo Diesel', 'Delete it?'],
])('a phone shows the whole of a long title: %s', (title, message) => {
  render(<AlertHost />);
  act(() => showAlert(title, message));
  const [shownTitle, shownMessage] = show.mock.lastCall!;
  expect(shownTitle).toBe('Kestrova');
  expect(shownMessage).toBe([title, message].filter(Boolean).join('\n\n'));
  pressFirst();
});
