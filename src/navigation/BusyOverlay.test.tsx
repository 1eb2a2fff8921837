/*
 * Checks when the overlay covers the shop, by dispatching loading tags to the app's real store and
 * moving the clock forward. `wait` works only with Jest's fake timers. The store outlives each
 * test, so a tag that is started must also be stopped, or the next test would begin busy.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { FETCH_GLOBAL_CONFIG, mapGlobalConfigFlags } from '@/core/configuration/globalConfig';
import { LOADING_TAGS, type LoadingTag } from '@/core/constants';
import { startLoading, stopLoading } from '@/core/store/loading';
import { store } from '@/core/store/store';
import { BusyOverlay } from './BusyOverlay';

const isCovered = () => screen.queryByTestId('loading-component') !== null;
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const start = (tag: LoadingTag) => act(() => void store.dispatch(startLoading(tag)));
const stop = (tag: LoadingTag) => act(() => void store.dispatch(stopLoading(tag)));

beforeEach(() => {
  render(
    <Provider store={store}>
      <BusyOverlay />
    </Provider>,
  );
});

test('a sign-in shows the overlay after 300 ms and for less than 10 s', async () => {
  start(LOADING_TAGS.LOGGING_IN);
  await wait(299);
  expect(isCovered()).toBe(false);
  await wait(1);
  expect(isCovered()).toBe(true);
  stop(LOADING_TAGS.LOGGING_IN);
  expect(isCovered()).toBe(false);

  // The tag is still set when the 10 s are over, so the overlay goes by itself and a sign-in that
  // hangs can't block the shop for good.
  start(LOADING_TAGS.LOGGING_IN);
  await wait(10_000);
  expect(isCovered()).toBe(false);
  stop(LOADING_TAGS.LOGGING_IN);
});

test('a refresh of the configuration shows the overlay, but the first load does not', async () => {
  // Leaves the tag set on return, so that the caller decides what happens before the stop.
  const loadWithoutOverlay = async () => {
    start(LOADING_TAGS.GLOBAL_CONFIG);
    await wait(5000);
    expect(isCovered()).toBe(false);
  };
  await loadWithoutOverlay();
  stop(LOADING_TAGS.GLOBAL_CONFIG);
  await loadWithoutOverlay();
  // The configuration arrives while the tag is still set. `BusyOverlay` takes note of it only when
  // idle, so this load still counts as the first.
  act(() => void store.dispatch({ type: FETCH_GLOBAL_CONFIG, payload: mapGlobalConfigFlags({}) }));
  await wait(5000);
  expect(isCovered()).toBe(false);
  stop(LOADING_TAGS.GLOBAL_CONFIG);

  start(LOADING_TAGS.GLOBAL_CONFIG);
  await wait(300);
  expect(isCovered()).toBe(true);
  stop(LOADING_TAGS.GLOBAL_CONFIG);
});
