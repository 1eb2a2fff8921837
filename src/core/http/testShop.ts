import { setTimeout as wait } from 'node:timers/promises';
import { LOADING_TAGS } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { checkSession, endLapsedSession } from '@/core/session/signOut';
import { acceptSignIn } from '@/core/session/loginState';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { fetchAllUserData, renewSession, startSession } from '@/core/session/sessionApi';
import { resetStoreToInitialValues } from '@/core/session/userSlice';
import { getLoadingSelector } from '@/core/store/loading';
import { store } from '@/core/store/store';
import { start } from '../../../backend/start';
import { samplePassword } from '../../../backend/world/customers';
import { type Services, registerServices } from './services';
import { verifyMaintenanceBreak } from './maintenance';
import { fetcher, postRequest } from './requests';

type Situation = Parameters<Awaited<ReturnType<typeof start>>['situation']>[0];

/** For tests: a local back end of their own, and the app's client talking to it over real HTTP. */
export async function startShop(connections: Partial<Services> = {}) {
  const backEnd = await start(0);
  globalThis.__ENVIRONMENT__ = backEnd.environment();
  registerServices({
    startSession,
    renewSession,
    verifyMaintenanceBreak,
    fetchUserHeaderDetailsData,
    endLapsedSession,
    checkSession,
    getCartItems: async () => {},
    refreshCartThunk: () => async () => {},
    fetchSaveForLaterItems: () => async () => {},
    fetchVehiclesThunk: () => async () => {},
    ...connections,
  });

  /** What has reached the retailer and others, without the calls to vendors' SDKs. */
  const requests = () => backEnd.requests().filter(({ service }) => service !== 'collector');

  return {
    backEnd,
    requests,
    sentTo: (path: string) => requests().filter((request) => request.path === path),
    /** The app on a new phone. */
    async reset(situation: Situation) {
      localStorage.clear();
      await ServiceModuleBridge.clearCookies();
      store.dispatch(resetStoreToInitialValues());
      fetcher._lastAPICallTimestamp = undefined;
      backEnd.situation(situation);
    },
    /**
     * Signs in as the app does. The members of a situation aren't lost by a lapsed session: each new one is theirs. Whoever
     * comes in by this door is.
     */
    async signIn(login: string) {
      await postRequest(URLBuilderNew.getLoginUserV2(), {
        login,
        password: samplePassword,
        autoLogin: 'true',
      });
      acceptSignIn();
      await fetchAllUserData();
      backEnd.clearRequests();
    },
  };
}

/** The customer leaves for another app, and comes back. */
export function showApp(isShown: boolean): void {
  Object.assign(globalThis, { document: isShown ? undefined : { visibilityState: 'hidden' } });
  dispatchEvent(new Event('visibilitychange'));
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

/** A renewal that fails has the customer signed out, but doesn't wait for it. */
export const signOutEnds = () =>
  pass(until(() => !getLoadingSelector(store.getState(), LOADING_TAGS.SIGN_OUT)));
