import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { isAces } from '@/core/configuration/isAces';
import { USER_TYPE } from '@/core/constants';
import { setHeaderCookies } from '@/core/cookies/customerCookies';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { services } from '@/core/http/services';
import { retryOnce } from '@/core/http/retryOnce';
import { getRequest } from '@/core/http/requests';
import { withTimeout, CHECK_TIMEOUT_MS } from '@/core/withTimeout';
import { latestAnswerOnly } from '@/core/latestOnly';
import { dispatch, getState } from '@/core/store/storeAccess';
import { updateCartObject } from '@/features/cart/state/cartSlice';
import { setSaveForLaterState } from '@/features/cart/state/saveForLaterSlice';
import { watchStore } from '@/features/stores/state/storeRequests';
import { clearStores, updatePreferredStore } from '@/features/stores/state/storesSlice';
import { assumeGuest, setLoggedIn } from './loginState';
import { resetCustomer } from './resetCustomer';
import { tellSignedOut } from './tellSignedOut';
import { customerInfoSelector, isUserLoggedSelector, profileIdSelector, setCMSSegments } from './userSlice';
import { changeCustomer, guardCustomer } from './guardCustomer';
import type { PageHeaderReply } from './wire';

/** The store number of the page header while no store is chosen. */
export const defaultStoreUS = '6997';

export interface SessionSummary {
  isAnonymous: boolean;
  userType: number;
  rewardsId?: string;
  cmsSegments?: string[];
  /** The back end could not be asked. */
  isUnanswered?: boolean;
}

const guest: SessionSummary = { isAnonymous: true, userType: USER_TYPE.GUEST };

const isGuest = ({ myAccountMap }: PageHeaderReply) => myAccountMap.anonymous === 'true';

/** Whoever the header names replaces the customer from before whole: not even an address may stay. */
function makeRoomFor(header: PageHeaderReply): void {
  const state = getState();
  const { profileId } = header.myAccountMap;
  const known = profileIdSelector(state);
  // At a start nobody is known yet, only that somebody was signed in.
  const isGone = isGuest(header)
    ? !!known || isUserLoggedSelector(state)
    : !!known && !!profileId && profileId !== known;
  if (!isGone) return;
  if (isGuest(header)) tellSignedOut();
  changeCustomer();
  resetCustomer();
}

interface HeaderRequest {
  /** A sign-out or a newer header has overtaken it. */
  isOutdated: () => boolean;
  /** The customer has chosen another store since. */
  isOldStore: () => boolean;
  /** Called as soon as it is known whose session it is: who reads more of them needn't wait for cart and vehicles. */
  onSummary?: (summary: SessionSummary) => void;
}

const summarise = (header: PageHeaderReply): SessionSummary => {
  const { userType, rewardsId } = header.myAccountMap;
  return {
    isAnonymous: isGuest(header),
    userType: Number(userType),
    rewardsId,
    cmsSegments: header.cmsSegmentedContent ?? [],
  };
};

const countSaved = ({ savedOrderMap }: PageHeaderReply) => savedOrderMap?.itemCount ?? 0;

/** What another phone has moved to the cart mustn't be offered here any more: it would be bought twice. */
function followSavedList(header: PageHeaderReply): void {
  const { count, items } = getState().saveForLater;
  const isStale = items.length > 0 && count !== countSaved(header);
  dispatch(setSaveForLaterState({ count: countSaved(header) }));
  if (isStale) void dispatch(services().fetchSaveForLaterItems(1, false));
}

async function storeHeader(header: PageHeaderReply, refreshCart: boolean, request: HeaderRequest) {
  const { getCartItems, refreshCartThunk, fetchVehiclesThunk } = services();
  const { myAccountMap: account, storeDetails, vehicleMap } = header;

  const storeNumber = request.isOldStore() ? undefined : storeDetails.storeNumber;
  await setHeaderCookies(account, storeNumber, vehicleMap, vehicleMap?.vehicleCount ?? '0');
  if (!request.isOutdated()) {
    dispatch(updateCartObject({ cartCount: header.miniCartMap.itemCount }));
    followSavedList(header);
    dispatch(setCMSSegments(header.cmsSegmentedContent ?? []));
    // Before the cart, which would ask anew for a store that isn't known.
    const hasStore = storeDetails.storeNumber !== defaultStoreUS;
    if (!request.isOldStore()) dispatch(hasStore ? updatePreferredStore(storeDetails) : clearStores());
    setLoggedIn(!isGuest(header));
  }
  // The most wanted first: what fits, then who it is, then the cart.
  const garage = dispatch(fetchVehiclesThunk(false));
  request.onSummary?.(summarise(header));
  await Promise.all([garage, refreshCart ? dispatch(refreshCartThunk(true)) : void getCartItems()]);
}

const askForHeader = latestAnswerOnly();

function requestHeader(): Promise<PageHeaderReply> {
  const url = isAces() ? URLBuilderNew.getUserDetailsUrlV3() : URLBuilderNew.getUserDetailsUrl();
  return getRequest(url, { hideXMContent: true });
}

/** For who waits to hear why a sign-in has failed. It only asks: nothing is stored of the answer. */
export const isSomebodySignedIn = async (): Promise<boolean> =>
  !isGuest(await withTimeout(retryOnce(requestHeader), { timeoutMs: CHECK_TIMEOUT_MS }));

/** Without an answer, whoever was there still is. */
const whoeverIsKnown = (): SessionSummary => {
  assumeGuest();
  const isAnonymous = !isUserLoggedSelector(getState());
  return { isAnonymous, userType: Number(customerInfoSelector(getState()).userType), isUnanswered: true };
};

/** Reads who the session belongs to, and their cart, store and vehicles. */
export async function fetchUserHeaderDetailsData(
  refreshCart = false,
  onSummary?: HeaderRequest['onSummary'],
): Promise<SessionSummary> {
  let customer = guardCustomer();
  const request = askForHeader();
  const isOldStore = watchStore();
  try {
    const header = await retryOnce(requestHeader);
    if (request.acceptAnswer()) {
      makeRoomFor(header);
      customer = guardCustomer();
      // A slow answer from before a sign-in must not sign the customer out again.
      const isOutdated = () => customer.hasChanged() || request.isStale();
      await storeHeader(header, refreshCart, { isOutdated, isOldStore, onSummary });
    }
    return customer.hasChanged() ? guest : summarise(header);
  } catch (error) {
    if (customer.hasChanged()) return guest;
    notifyAboutError(error);
    // Their vehicles can be had all the same, or else the screens learn that they can't.
    void dispatch(services().fetchVehiclesThunk(false));
    return whoeverIsKnown();
  }
}
