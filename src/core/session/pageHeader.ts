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
import { guardStore } from '@/features/stores/state/storeRequests';
import { clearStores, updatePreferredStore } from '@/features/stores/state/storesSlice';
import { assumeGuest, setLoggedIn } from './loginState';
import { resetCustomer } from './resetCustomer';
import { showSignedOutAlert } from './showSignedOutAlert';
import { customerInfoSelector, isUserLoggedSelector, profileIdSelector, setCMSSegments } from './userSlice';
import { markCustomerChanged, guardCustomer } from './guardCustomer';
import type { PageHeaderReply } from './wire';

/** The page header has this store number when the customer hasn't chosen a store. */
export const defaultStoreUS = '6997';

export interface SessionSummary {
  isAnonymous: boolean;
  userType: number;
  rewardsId?: string;
  cmsSegments?: string[];
  /** The request has failed, so this is the last known state. */
  isUnanswered?: boolean;
}

const guest: SessionSummary = { isAnonymous: true, userType: USER_TYPE.GUEST };

const isGuest = ({ myAccountMap }: PageHeaderReply) => myAccountMap.anonymous === 'true';

/** Clears all data of the former customer if the header belongs to another one. */
function resetCustomerIfChanged(header: PageHeaderReply): void {
  const state = getState();
  const { profileId } = header.myAccountMap;
  const knownProfileId = profileIdSelector(state);
  // Right after the start of the app the profile id is unknown, only that somebody was signed in.
  const hasChanged = isGuest(header)
    ? !!knownProfileId || isUserLoggedSelector(state)
    : !!knownProfileId && !!profileId && profileId !== knownProfileId;
  if (!hasChanged) return;
  if (isGuest(header)) showSignedOutAlert();
  markCustomerChanged();
  resetCustomer();
}

interface HeaderRequest {
  /** The customer has changed, or a newer header has arrived. */
  isStale: () => boolean;
  /** The customer has chosen another store since the request. */
  hasStoreChanged: () => boolean;
  /** Called before the cart and the vehicles are read, so that the account can be read at the same time. */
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

const getSavedItemCount = ({ savedOrderMap }: PageHeaderReply) => savedOrderMap?.itemCount ?? 0;

/** Reads the saved items again if another phone has changed them: an item that is in the cart by now could be bought twice. */
function refreshSavedItems(header: PageHeaderReply): void {
  const { count, items } = getState().saveForLater;
  const isStale = items.length > 0 && count !== getSavedItemCount(header);
  dispatch(setSaveForLaterState({ count: getSavedItemCount(header) }));
  if (isStale) void dispatch(services().fetchSaveForLaterItems(1, false));
}

async function storeHeader(header: PageHeaderReply, refreshCart: boolean, request: HeaderRequest) {
  const { getCartItems, refreshCartThunk, fetchVehiclesThunk } = services();
  const { myAccountMap: account, storeDetails, vehicleMap } = header;

  const storeNumber = request.hasStoreChanged() ? undefined : storeDetails.storeNumber;
  await setHeaderCookies(account, storeNumber, vehicleMap, vehicleMap?.vehicleCount ?? '0');
  if (!request.isStale()) {
    dispatch(updateCartObject({ cartCount: header.miniCartMap.itemCount }));
    refreshSavedItems(header);
    dispatch(setCMSSegments(header.cmsSegmentedContent ?? []));
    // The store comes before the cart: the cart screen reads the cart again when the store changes.
    const hasStore = storeDetails.storeNumber !== defaultStoreUS;
    if (!request.hasStoreChanged()) dispatch(hasStore ? updatePreferredStore(storeDetails) : clearStores());
    setLoggedIn(!isGuest(header));
  }
  // In the order in which customers need them: vehicles, account, cart.
  const garage = dispatch(fetchVehiclesThunk(false));
  request.onSummary?.(summarise(header));
  await Promise.all([garage, refreshCart ? dispatch(refreshCartThunk(true)) : void getCartItems()]);
}

const startHeaderRequest = latestAnswerOnly();

function requestHeader(): Promise<PageHeaderReply> {
  const url = isAces() ? URLBuilderNew.getUserDetailsUrlV3() : URLBuilderNew.getUserDetailsUrl();
  return getRequest(url, { hideXMContent: true });
}

/** Asks the back end and changes nothing in the store. The timeout is short, as the customer waits for the answer. */
export const isSomebodySignedIn = async (): Promise<boolean> =>
  !isGuest(await withTimeout(retryOnce(requestHeader), { timeoutMs: CHECK_TIMEOUT_MS }));

/** Without an answer, the last known customer stays. */
const getLastKnownSession = (): SessionSummary => {
  assumeGuest();
  const isAnonymous = !isUserLoggedSelector(getState());
  return { isAnonymous, userType: Number(customerInfoSelector(getState()).userType), isUnanswered: true };
};

/** Reads who is signed in, and their store, vehicles and cart. */
export async function fetchUserHeaderDetailsData(
  refreshCart = false,
  onSummary?: HeaderRequest['onSummary'],
): Promise<SessionSummary> {
  let customer = guardCustomer();
  const request = startHeaderRequest();
  const hasStoreChanged = guardStore();
  try {
    const header = await retryOnce(requestHeader);
    if (request.acceptAnswer()) {
      resetCustomerIfChanged(header);
      customer = guardCustomer();
      // A slow answer from before a sign-in must not sign the customer out again.
      const isStale = () => customer.hasChanged() || request.isStale();
      await storeHeader(header, refreshCart, { isStale, hasStoreChanged, onSummary });
    }
    return customer.hasChanged() ? guest : summarise(header);
  } catch (error) {
    if (customer.hasChanged()) return guest;
    notifyAboutError(error);
    // The vehicles may load without the header. If they fail too, the screens can say so.
    void dispatch(services().fetchVehiclesThunk(false));
    return getLastKnownSession();
  }
}
