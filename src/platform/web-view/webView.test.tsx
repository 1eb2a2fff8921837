import manager from '@preeternal/react-native-cookie-manager';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { registerTap } from '../press/doubleTap';
import { WebView } from '.';

test('without the system’s web view, the page is rendered only after a retry finds one', async () => {
  const read = jest
    .spyOn(manager, 'getCookieHeader')
    .mockRejectedValueOnce(new Error('No WebView installed'));
  render(<WebView source={{ html: '' }} testID="page" />);
  await act(async () => {});
  expect(screen.queryByTestId('page')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await act(async () => {});
  expect(screen.getByTestId('page')).toBeOnTheScreen();
  expect(read).toHaveBeenCalledTimes(2);
});

test('the second tap of the double tap that has opened a page presses nothing in it', async () => {
  registerTap({ at: performance.now(), x: 50, y: 400 });
  render(<WebView source={{ html: '' }} testID="page" />);
  await act(async () => {});
  const getContainer = () => screen.getByTestId('page').props.containerStyle;
  expect(getContainer()).toEqual({ pointerEvents: 'none' });
  act(() => jest.advanceTimersByTime(700));
  expect(getContainer()).toEqual({ pointerEvents: 'auto' });
});
