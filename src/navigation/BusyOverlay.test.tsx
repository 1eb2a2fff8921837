import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LOADING_TAGS } from '@/core/constants';
import { startLoading, stopLoading } from '@/core/store/loading';
import { store } from '@/core/store/store';
import { BusyOverlay } from './BusyOverlay';

const isCovered = () => screen.queryByTestId('loading-component') !== null;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test.each([
  [LOADING_TAGS.LOGGING_IN, 300],
  [LOADING_TAGS.GLOBAL_CONFIG, 1000],
])('%s covers the shop, but neither for a moment nor for ever', async (tag, quietMs) => {
  render(
    <Provider store={store}>
      <BusyOverlay />
    </Provider>,
  );
  const start = () => act(() => void store.dispatch(startLoading(tag)));
  const stop = () => act(() => void store.dispatch(stopLoading(tag)));

  start();
  await pass(quietMs - 1);
  expect(isCovered()).toBe(false);
  await pass(1);
  expect(isCovered()).toBe(true);
  stop();
  expect(isCovered()).toBe(false);

  start();
  await pass(10_000);
  expect(isCovered()).toBe(false);
  stop();
});
