import { act, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { NotificationProvider } from '@/design-system/notification/NotificationProvider';
import { Orvex } from '@/design-system/orvex/Orvex';
import { playSuccessHaptic } from '@/platform/haptics';
import { announce, isScreenReaderEnabled } from '@/platform/screen-reader';
import { useOrvexSnackbar } from './useOrvexSnackbar';

jest.mock('@/platform/haptics', () => ({ playSuccessHaptic: jest.fn() }));
jest.mock('@/platform/screen-reader', () => ({
  announceAlert: jest.fn(),
  announce: jest.fn(),
  isScreenReaderEnabled: jest.fn(async () => false),
  addScreenReaderListener: () => () => {},
}));

async function renderSnackbarHook() {
  const wrapper = ({ children }: PropsWithChildren) => (
    <Orvex>
      <NotificationProvider>{children}</NotificationProvider>
    </Orvex>
  );
  const { result } = renderHook(useOrvexSnackbar, { wrapper });
  await act(async () => {});
  return result;
}
const bottomMargin = () => StyleSheet.flatten(screen.getByTestId('qz-notification').props.style).marginBottom;

test('a snackbar disappears after its timeout, and with a timeout of 0 only when it is hidden', async () => {
  const snackbar = await renderSnackbarHook();
  act(() => void snackbar.current.showSnackbar({ text: 'Added to your garage' }));
  expect(screen.getByText('Added to your garage')).toBeVisible();
  expect(bottomMargin()).toBe(100);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.queryByText('Added to your garage')).toBeNull();

  let id: string | undefined;
  act(() => {
    id = snackbar.current.showSnackbar({ text: 'Network Error', timeout: 0, style: { marginBottom: 20 } });
  });
  expect(bottomMargin()).toBe(20);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(screen.getByText('Network Error')).toBeVisible();
  act(() => snackbar.current.hideSnackbar(id!));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText('Network Error')).toBeNull();
});

test('with a screen reader, the text is spoken and no snackbar appears', async () => {
  jest.mocked(isScreenReaderEnabled).mockResolvedValueOnce(true);
  const snackbar = await renderSnackbarHook();
  expect(snackbar.current.showSnackbar({ text: 'Saved', hapticFeedback: true })).toBeUndefined();
  expect(announce).toHaveBeenCalledWith('Saved');
  expect(playSuccessHaptic).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Saved')).toBeNull();
});
