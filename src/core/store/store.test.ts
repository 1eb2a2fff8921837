/*
 * Checks the store and the reducers for loading tags and errors. The tests of stored data, thunks
 * and `setAppState` load the store module anew through `start`, so each gets a new store, while
 * the pure reducer tests need no store at all. The test of overlapping calls uses the ordinary
 * module instead, as `whileLoading` has to act on the same store that the test reads.
 */
import { SET_IS_DUMMY } from './dummySlice';
import { addError, errorsReducer, removeErrors } from './errors';
import { getLoadingSelector, loadingReducer, startLoading, stopLoading, whileLoading } from './loading';
import { setAppState, setMaintenanceBreak } from './appSlice';

type StoreModule = typeof import('./store');

/** Starts the app again: the modules are new, the stored data is still there. */
const start = async () => {
  let started!: StoreModule;
  jest.isolateModules(() => (started = require('./store')));
  // Stored data is read through promises, so the store is ready only after pending timers and
  // promise callbacks have run.
  await jest.runAllTimersAsync();
  return started;
};

test('only the dummy slice is stored for the next start', async () => {
  const first = await start();
  first.store.dispatch({ type: SET_IS_DUMMY, payload: false });
  first.store.dispatch(setMaintenanceBreak(true));
  // redux-persist writes with a delay. Without the flush, the second start could read the storage
  // before `isDummy: false` is in it.
  await first.persistor.flush();

  const second = await start();
  expect(second.persistor.getState().bootstrapped).toBe(true);
  expect(second.store.getState()).toMatchObject({
    dummy: { isDummy: false },
    app: { isMaintenanceBreak: false },
  });
});

test('dispatching a thunk returns its promise, and an unknown action changes nothing', async () => {
  const { store } = await start();
  const before = store.getState();
  store.dispatch({ type: 'trelapp/none/NOTHING' } as never);
  // `toBe` compares references: one slice that returns a new object for an unknown action would
  // make `combineReducers` build a new state.
  expect(store.getState()).toBe(before);

  const busy = store.dispatch(async (dispatch, getState) => {
    dispatch(startLoading('CART_SCREEN'));
    await Promise.resolve();
    return getLoadingSelector(getState(), 'CART_SCREEN');
  });
  await expect(busy).resolves.toBe(true);
});

test('`setAppState` changes only the given fields', async () => {
  const { store } = await start();
  store.dispatch(setMaintenanceBreak(true));
  store.dispatch(setAppState({ oneTrustInitialized: true }));
  expect(store.getState().app).toEqual({
    isMaintenanceBreak: true,
    appsFlyerStarted: false,
    appsFlyerInitialized: false,
    appsFlyerStopped: false,
    oneTrustInitialized: true,
    isConsentAsked: false,
  });
});

test('one stop ends a tag that was started several times', () => {
  const tags = [startLoading('GLOBAL'), startLoading('SIGN_OUT'), startLoading('GLOBAL')].reduce(
    loadingReducer,
    [],
  );
  expect(loadingReducer(tags, stopLoading('GLOBAL'))).toEqual(['SIGN_OUT']);
  // Stopping a tag that isn't there gives back the same array, so nothing that compares references
  // sees a change.
  expect(loadingReducer(tags, stopLoading('CART_SCREEN'))).toBe(tags);
});

test('a tag that several calls use ends with the last one, even if that fails', async () => {
  const { store } = await import('./store');
  const isBusy = () => getLoadingSelector(store.getState(), 'CART_SCREEN');
  const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
  const first = whileLoading('CART_SCREEN', () => wait(10));
  const last = whileLoading('CART_SCREEN', async () => {
    await wait(20);
    throw new Error('failed');
  }).catch(String);

  // After 10 ms the first call is done and the other still has 10 ms to go, so the tag must stay.
  await jest.advanceTimersByTimeAsync(10);
  await first;
  expect(isBusy()).toBe(true);
  await jest.advanceTimersByTimeAsync(10);
  expect(await last).toBe('Error: failed');
  expect(isBusy()).toBe(false);
});

test('a new error replaces the one with the same id and is the last in the list', () => {
  const errors = [
    addError({ id: 'a', message: 'old' }),
    addError({ id: 'b', message: 'other' }),
    addError({ id: 'a', message: 'new' }),
  ].reduce(errorsReducer, []);
  expect(errors).toEqual([
    { id: 'b', message: 'other' },
    { id: 'a', message: 'new' },
  ]);
  // An id without an error is ignored.
  expect(errorsReducer(errors, removeErrors(['a', 'none']))).toEqual([{ id: 'b', message: 'other' }]);
});
