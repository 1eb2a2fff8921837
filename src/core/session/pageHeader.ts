import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { getACESEndpointsEnabled } from '@/core/configuration/monetateFlags';
import { USER_TYPE } from '@/core/constants';
import { setHeaderCookies } from '@/core/cookies/cookies';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { connected } from '@/core/http/connections';
import { getRequest } from '@/core/http/requests';
import { numberAnswers } from '@/core/numberRuns';
import { dispatch, getState } from '@/core/store/storeAccess';
import { updateCartObject } from '@/features/cart/state/cartSlice';
import { setSaveForLaterState } from '@/features/cart/state/saveForLaterSlice';
import type { StoreDetails } from '@/features/stores/state/storeRecords';
import { clearStores, updatePreferredStore } from '@/features/stores/state/storesSlice';
import { assumeGuest, setLoggedIn } from './loginState';
import { setCMSSegments } from './userSlice';
import { watchSession } from './watchSession';
import type { PageHeaderReply } from './wire';

/** The store number of the page header while no store is chosen. */
export const defaultStoreUS = '6997';

export interface SessionSummary {
  isAnonymous: boolean;
  userType: number;
  rewardsId?: string;
  cmsSegments?: string[];
}

const guest: SessionSummary = { isAnonymous: true, userType: USER_TYPE.GUEST };

let storeChanges = 0;
let lastStoreChange: Promise<unknown> = Promise.resolve();

const watchStore = () => {
  const before = storeChanges;
  return () => storeChanges !== before;
};

const isGuest = ({ myAccountMap }: PageHeaderReply) => myAccountMap.anonymous === 'true';

interface HeaderRequest {
  /** A sign-out or a newer header has overtaken it. */
  isOutdated: () => boolean;
  /** The customer has chosen another store since. */
  isOldStore: () => boolean;
}

async function storeHeader(header: PageHeaderReply, refreshCart: boolean, request: HeaderRequest) {
  const { getCartItems, refreshCartThunk, fetchVehiclesThunk } = connected();
  const { myAccountMap: account, storeDetails, vehicleMap } = header;

  const storeNumber = request.isOldStore() ? undefined : storeDetails.storeNumber;
  await setHeaderCookies(account, storeNumber, vehicleMap, vehicleMap?.vehicleCount ?? '0');
  dispatch(updateCartObject({ cartCount: header.miniCartMap.itemCount }));
  dispatch(setSaveForLaterState({ count: header.savedOrderMap?.itemCount ?? 0 }));
  dispatch(setCMSSegments(header.cmsSegmentedContent ?? []));
  if (refreshCart) await dispatch(refreshCartThunk(true));
  else void getCartItems();
  await dispatch(fetchVehiclesThunk(false));
  if (request.isOutdated()) return;

  const chosen = { storeSelected: true, estPickUpDate: null, storeTemporaryClosed: false, ...storeDetails };
  const hasStore = storeDetails.storeNumber !== defaultStoreUS;
  if (!request.isOldStore())
    dispatch(hasStore ? updatePreferredStore(chosen as unknown as StoreDetails) : clearStores());
  setLoggedIn(!isGuest(header));
}

const askForHeader = numberAnswers();

/** Reads who the session belongs to, and their cart, store and vehicles. Without an answer they count as a guest. */
export async function fetchUserHeaderDetailsData(refreshCart = false): Promise<SessionSummary> {
  const session = watchSession();
  const request = askForHeader();
  // A slow answer from before a sign-in must not sign the customer out again.
  const isOutdated = () => session.isOver() || request.isOvertaken();
  const isOldStore = watchStore();
  try {
    const url = getACESEndpointsEnabled(getState())
      ? URLBuilderNew.getUserDetailsUrlV3()
      : URLBuilderNew.getUserDetailsUrl();
    const header = await getRequest<PageHeaderReply>(url, { hideXMContent: true });
    if (!isOutdated()) {
      request.countAnswer();
      await storeHeader(header, refreshCart, { isOutdated, isOldStore });
    }
    if (session.isOver()) return guest;
    const { userType, rewardsId } = header.myAccountMap;
    return {
      isAnonymous: isGuest(header),
      userType: Number(userType),
      rewardsId,
      cmsSegments: header.cmsSegmentedContent ?? [],
    };
  } catch (error) {
    notifyAboutError(error);
    assumeGuest();
    return guest;
  }
}

/**
 * Changes the preferred store. `change` sends the request and writes the cookie and, after it, the slice: whatever loads
 * again because of the slice then carries the cookie. Changes wait for each other, and a page header that was asked for
 * before the newest one leaves the store alone.
 */
export function changeStore<Result>(change: () => Promise<Result>): Promise<Result> {
  const turn = lastStoreChange.then(async () => {
    storeChanges += 1;
    try {
      return await change();
    } finally {
      storeChanges += 1;
      // Also after a failure, which doesn't tell whether the store was changed.
      void fetchUserHeaderDetailsData();
    }
  });
  lastStoreChange = turn.catch(() => {});
  return turn;
}
