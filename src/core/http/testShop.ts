import { setTimeout as wait } from 'node:timers/promises';
import { LOADING_TAGS } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { checkSession, endExpiredSession } from '@/core/session/signOut';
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

/** For tests: starts a local back end, and connects the app's HTTP client to it. */
export async function startTestShop(overrides: Partial<Services> = {}) {
  const backEnd = await start(0);
  globalThis.__ENVIRONMENT__ = backEnd.environment();
  registerServices({
    startSession,
    renewSession,
    verifyMaintenanceBreak,
    fetchUserHeaderDetailsData,
    endExpiredSession,
    checkSession,
    getCartItems: async () => {},
    refreshCartThunk: () => async () => {},
    fetchSaveForLaterItems: () => async () => {},
    fetchVehiclesThunk: () => async () => {},
    ...overrides,
  });

  /** All requests except the calls to vendors' SDKs. */
  const requests = () => backEnd.requests().filter(({ service }) => service !== 'collector');

  return {
    backEnd,
    requests,
    sentTo: (path: string) => requests().filter((request) => request.path === path),
    /** Clears everything, as on a new phone. */
    async reset(situation: Situation) {
      localStorage.clear();
      await ServiceModuleBridge.clearCookies();
      store.dispatch(resetStoreToInitialValues());
      fetcher._lastAPICallTimestamp = undefined;
      backEnd.situation(situation);
    },
    /**
     * Signs in as the app does. Use it where a test lets the session expire: the member of a situation is signed in again
     * with every new session.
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

/** False is when the customer switches to another app. */
export function setAppVisible(isVisible: boolean): void {
  Object.assign(globalThis, { document: isVisible ? undefined : { visibilityState: 'hidden' } });
  dispatchEvent(new Event('visibilitychange'));
}

const MAX_ROUNDS = 800;

/** Waits for real replies. It fails before the test times out, so that the loop ends with the test. */
export async function until(isTrue: () => boolean): Promise<void> {
  for (let round = 0; !isTrue(); round += 1) {
    if (round > MAX_ROUNDS) throw new Error(`This never came true: ${String(isTrue)}`);
    await wait(5);
  }
}

/** Tests have a fake clock. This advances it until the promise has settled, and leaves time for real replies. */
export async function settle<Result>(promise: Promise<Result>): Promise<Result> {
  let isDone = false;
  const end = () => {
    isDone = true;
  };
  promise.then(end, end);
  for (let round = 0; !isDone; round += 1) {
    if (round > MAX_ROUNDS) throw new Error('The promise never settled.');
    await wait(5);
    await jest.advanceTimersByTimeAsync(500);
  }
  return promise;
}

/** A failed renewal signs the customer out, but doesn't wait for the sign-out. */
export const waitForSignOut = () =>
  settle(until(() => !getLoadingSelector(store.getState(), LOADING_TAGS.SIGN_OUT)));
