import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { LOADING_TAGS } from '@/core/constants';
import { startLoading, stopLoading } from '@/core/store/loading';
import { store } from '@/core/store/store';
import { BusyOverlay } from './BusyOverlay';

const isCovered = () => screen.queryByTestId('loading-component') !== null;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('covers the shop while the configuration comes, but neither for a moment nor for ever', async () => {
  render(
    <Provider store={store}>
      <BusyOverlay />
    </Provider>,
  );
  const start = () => act(() => void store.dispatch(startLoading(LOADING_TAGS.GLOBAL_CONFIG)));
  const stop = () => act(() => void store.dispatch(stopLoading(LOADING_TAGS.GLOBAL_CONFIG)));

  start();
  await pass(200);
  expect(isCovered()).toBe(false);
  await pass(200);
  expect(isCovered()).toBe(true);
  stop();
  expect(isCovered()).toBe(false);

  start();
  await pass(10_000);
  expect(isCovered()).toBe(false);
});
