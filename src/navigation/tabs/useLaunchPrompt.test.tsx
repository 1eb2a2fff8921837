/*
 * Tests the launch prompt with a mocked navigation and fake time. `launch` plays one start of the
 * app and returns the calls of `navigate`, so an empty list means that no prompt appeared. Storage
 * is kept between launches, which is how the tests see that something happens only once; those
 * that need a new customer remove the mark first.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { STORAGE_KEYS } from '@/core/constants';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { getItem, removeItem } from '@/core/storage/storage';
import * as rewardsPrompt from '@/features/rewards/state/rewardsPrompt';
import { useLaunchPrompt } from './useLaunchPrompt';

const navigate = jest.fn();
const isFocused = jest.fn(() => true);
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={{ navigate, isFocused } as never}>{children}</NavigationContext>
);

/** Starts the app, and closes it again after the given time. */
async function launch({ isFresh = false, keyStore = {} as Record<string, string>, closeAfterMs = 1500 }) {
  // Without this, the result would also hold the calls of earlier launches.
  navigate.mockClear();
  jest.spyOn(ServiceModuleBridge, 'isFreshAppInstalled').mockResolvedValue(isFresh);
  jest.spyOn(ServiceModuleBridge, 'getFromKeyStore').mockImplementation(async (key) => keyStore[key] ?? '');
  const { unmount } = renderHook(useLaunchPrompt, { wrapper });
  // The hook waits 1000 ms, so the default of 1500 gets past its delay and 500 closes the app
  // before it.
  await act(() => jest.advanceTimersByTimeAsync(closeAfterMs));
  unmount();
  // Time goes on after the unmount, so a timer that was left running would show up in the calls.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  return navigate.mock.calls;
}

test('a new customer is welcomed once, but not if the app is closed before', async () => {
  await removeItem(STORAGE_KEYS.IS_NOT_FIRST_TIME_KEY);
  expect(await launch({ isFresh: true, closeAfterMs: 500 })).toEqual([]);
  // An app closed too early must not use up the welcome, so the mark may not be stored yet.
  expect(await getItem(STORAGE_KEYS.IS_NOT_FIRST_TIME_KEY)).toBeUndefined();

  expect(await launch({ isFresh: true })).toEqual([['FirstTime']]);
  expect(await launch({ isFresh: true })).toEqual([]);
});

test('a customer who has already opened another screen is not welcomed, not even later', async () => {
  await removeItem(STORAGE_KEYS.IS_NOT_FIRST_TIME_KEY);
  // Applies to the first launch only. That launch stores the mark without showing anything, so the
  // second one finds no new customer although the tabs are focused again.
  isFocused.mockReturnValueOnce(false);
  expect(await launch({ isFresh: true })).toEqual([]);
  expect(await launch({ isFresh: true })).toEqual([]);
});

test('only a guest is invited to join the rewards, and only when the prompt is due', async () => {
  // `isFresh` is false in these launches, so the welcome can't come before the invitation.
  const isDue = jest.spyOn(rewardsPrompt, 'shouldShowRewardsPrompt').mockResolvedValue(true);
  expect(await launch({ keyStore: { isLoggedIn: 'false' } })).toEqual([['SignInSignUpRewards']]);
  expect(await launch({ keyStore: { isLoggedIn: 'true' } })).toEqual([]);
  expect(await launch({})).toEqual([]);
  isDue.mockResolvedValue(false);
  expect(await launch({ keyStore: { isLoggedIn: 'false' } })).toEqual([]);
});
