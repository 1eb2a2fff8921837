/*
 * Counts the actions that the hook dispatches while the tests move the app between foreground and
 * background and advance jest's fake clock. `watch` renders the hook on a store with a fixed state
 * and a silenced dispatch, so no action changes that state. `changeAppState` sets the mocked state
 * and then tells the listeners, among them the one with which the hook notes when the app was
 * left.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { LOADING_TAGS } from '@/core/constants';
import type { AppStateStatus } from '@/platform/app-state/types';
import { initialState, mapGlobalConfigFlags } from './globalConfig';
import { useFetchGlobalConfigAfterBackgroundTimeout } from './useFetchGlobalConfigAfterBackgroundTimeout';

type Listener = (state: AppStateStatus) => void;

// Some modules add a listener when they are imported.
jest.mock('@/platform/app-state', () => {
  // Declared inside the factory because jest lifts the mock above the imports, where outer
  // constants aren't set yet.
  let current: AppStateStatus = 'active';
  const listeners = new Set<Listener>();
  return {
    getAppState: () => current,
    addAppStateListener: (listener: Listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    changeAppState: (state: AppStateStatus) => {
      current = state;
      for (const listener of listeners) listener(state);
    },
  };
});
const { changeAppState } = jest.requireMock<{ changeAppState: Listener }>('@/platform/app-state');
// The mocked state outlives a test, and the last test leaves the app in the background.
beforeEach(() => changeAppState('active'));

/**
 * Longer than the hook's 30 seconds, but shorter than two such waits.
 */
const LONG_MS = 40_000;

/** Renders the hook with a fixed state and records its actions. */
function watch(state: object) {
  const store = createStore(() => ({ loading: [], ...state }));
  const dispatch = jest.spyOn(store, 'dispatch').mockImplementation();
  renderHook(useFetchGlobalConfigAfterBackgroundTimeout, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  return dispatch;
}

test('the app refreshes when it comes back after the time that the server sets', () => {
  const globalConfig = { ...mapGlobalConfigFlags({}), globalConfigsExpireAfterMinutes: 45 };
  const dispatch = watch({ globalConfig });
  const countRefreshesAfter = (minutes: number) => {
    dispatch.mockClear();
    act(() => changeAppState('background'));
    // Setting the clock runs no timers, so a counted action comes from the return itself.
    jest.setSystemTime(Date.now() + minutes * 60_000);
    act(() => changeAppState('active'));
    return dispatch.mock.calls.length;
  };

  // The limit is inclusive and each absence is measured afresh: 45 minutes refresh, the next 44
  // don't.
  expect([20, 30, 45, 44, 60].map(countRefreshesAfter)).toEqual([0, 0, 1, 0, 1]);
});

test.each([
  ['is missing', { globalConfig: initialState }, 1],
  ['is loading', { globalConfig: initialState, loading: [LOADING_TAGS.GLOBAL_CONFIG] }, 0],
  ['is there', { globalConfig: mapGlobalConfigFlags({}) }, 0],
])('after the start, when the configuration %s: retries', (_, state, times) => {
  const dispatch = watch(state);
  act(() => {
    jest.advanceTimersByTime(LONG_MS);
  });
  expect(dispatch).toHaveBeenCalledTimes(times);
});

test('no retry in the background', () => {
  const dispatch = watch({ globalConfig: initialState });
  act(() => changeAppState('background'));
  act(() => {
    jest.advanceTimersByTime(LONG_MS);
  });
  expect(dispatch).not.toHaveBeenCalled();
});
