import { setTimeout as wait } from 'node:timers/promises';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { logout } from '@/core/session/accountThunks';
import { renewSession, startSession } from '@/core/session/sessionApi';
import { resetStoreToInitialValues } from '@/core/session/userSlice';
import { store } from '@/core/store/store';
import { start } from '../../../backend/start';
import { type Connections, connect } from './connections';
import { verifyMaintenanceBreak } from './maintenance';
import { fetcher } from './requests';

type Situation = Parameters<Awaited<ReturnType<typeof start>>['situation']>[0];

/** For tests: a local back end of their own, and the app's client talking to it over real HTTP. */
export async function startShop(connections: Partial<Connections> = {}) {
  const backEnd = await start(0);
  globalThis.__ENVIRONMENT__ = backEnd.environment();
  connect({
    startSession,
    renewSession,
    verifyMaintenanceBreak,
    logout,
    getCartItems: async () => {},
    refreshCartThunk: () => async () => {},
    fetchVehiclesThunk: () => async () => {},
    ...connections,
  });

  return {
    backEnd,
    /** The app on a new phone. */
    async reset(situation: Situation) {
      localStorage.clear();
      await ServiceModuleBridge.clearCookies();
      store.dispatch(resetStoreToInitialValues());
      fetcher._lastAPICallTimestamp = undefined;
      backEnd.situation(situation);
    },
    /** What has reached the retailer and others, without the calls to vendors' SDKs. */
    requests: () => backEnd.requests().filter(({ service }) => service !== 'collector'),
  };
}

const LONGEST_ROUNDS = 800;

/** Waits for real replies. Fails before the test's own time is up, else its loop would outlive it. */
export async function until(isTrue: () => boolean): Promise<void> {
  for (let round = 0; !isTrue(); round += 1) {
    if (round > LONGEST_ROUNDS) throw new Error(`This never came true: ${String(isTrue)}`);
    await wait(5);
  }
}

/** The clock stands still in tests. This moves it on, as fast as replies come in, until the promise has settled. */
export async function pass<Result>(promise: Promise<Result>): Promise<Result> {
  let isDone = false;
  const end = () => {
    isDone = true;
  };
  promise.then(end, end);
  for (let round = 0; !isDone; round += 1) {
    if (round > LONGEST_ROUNDS) throw new Error('This never came to an end.');
    await wait(5);
    await jest.advanceTimersByTimeAsync(500);
  }
  return promise;
}
