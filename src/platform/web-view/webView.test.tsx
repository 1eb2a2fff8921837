import manager from '@preeternal/react-native-cookie-manager';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { WebView } from '.';

test('where a phone has no web view, none is drawn until there is one', async () => {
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
