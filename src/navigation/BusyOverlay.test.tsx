import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { FETCH_GLOBAL_CONFIG, mapGlobalConfigFlags } from '@/core/configuration/globalConfig';
import { LOADING_TAGS, type LoadingTag } from '@/core/constants';
import { startLoading, stopLoading } from '@/core/store/loading';
import { store } from '@/core/store/store';
import { BusyOverlay } from './BusyOverlay';

const isCovered = () => screen.queryByTestId('loading-component') !== null;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const start = (tag: LoadingTag) => act(() => void store.dispatch(startLoading(tag)));
const stop = (tag: LoadingTag) => act(() => void store.dispatch(stopLoading(tag)));

beforeEach(() => {
  render(
    <Provider store={store}>
      <BusyOverlay />
    </Provider>,
  );
});

test('a sign-in covers the shop, but neither for a moment nor for ever', async () => {
  start(LOADING_TAGS.LOGGING_IN);
  await pass(299);
  expect(isCovered()).toBe(false);
  await pass(1);
  expect(isCovered()).toBe(true);
  stop(LOADING_TAGS.LOGGING_IN);
  expect(isCovered()).toBe(false);

  start(LOADING_TAGS.LOGGING_IN);
  await pass(10_000);
  expect(isCovered()).toBe(false);
  stop(LOADING_TAGS.LOGGING_IN);
});

test('the configuration covers the shop when it comes anew, but never as long as none has come', async () => {
  const tryInVain = async () => {
    start(LOADING_TAGS.GLOBAL_CONFIG);
    await pass(5000);
    expect(isCovered()).toBe(false);
  };
  await tryInVain();
  stop(LOADING_TAGS.GLOBAL_CONFIG);
  await tryInVain();
  act(() => void store.dispatch({ type: FETCH_GLOBAL_CONFIG, payload: mapGlobalConfigFlags({}) }));
  await pass(5000);
  expect(isCovered()).toBe(false);
  stop(LOADING_TAGS.GLOBAL_CONFIG);

  start(LOADING_TAGS.GLOBAL_CONFIG);
  await pass(300);
  expect(isCovered()).toBe(true);
  stop(LOADING_TAGS.GLOBAL_CONFIG);
});
