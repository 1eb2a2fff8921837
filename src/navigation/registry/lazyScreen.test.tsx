/*
 * Checks that a failed load can be repeated and a successful one is shared by later mounts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { lazyScreen } from './lazyScreen';

test('a screen can be tried again if its code fails to load, and loads only once', async () => {
  const load = jest.fn();
  load.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(() => <Text>The garage</Text>);
  const Garage = lazyScreen(load);

  render(<Garage />);
  // Lets the rejected promise settle, so that the failure is rendered.
  await act(async () => {});
  fireEvent.press(screen.getByText('Retry'));
  await act(async () => {});
  expect(screen.getByText('The garage')).toBeTruthy();

  render(<Garage />);
  expect(screen.getByText('The garage')).toBeTruthy();
  // One failed and one successful call. The second mount adds none.
  expect(load).toHaveBeenCalledTimes(2);
});
