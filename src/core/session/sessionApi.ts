import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import {
  SET_CUSTOMER_INFO,
  UPDATE_ADDRESS_INFO,
  UPDATE_CUSTOMER_SUBSCRIPTION_INFO,
  USER_TYPE,
} from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { services } from '@/core/http/services';
import { retryOnce } from '@/core/http/retryOnce';
import { deleteRequest, getRequest, patchRequest, postRequest, renewalRequest } from '@/core/http/requests';
import { isRejection } from '@/core/http/serviceErrors';
import { withTimeout, OPTIONAL_TIMEOUT_MS } from '@/core/withTimeout';
import { latestAnswerOnly } from '@/core/latestOnly';
import { dispatch } from '@/core/store/storeAccess';
import { wait } from '@/core/wait';
import {
  type AddressInfo,
  type CustomerInfo,
  type EditedProfile,
  type EditedSubscriptions,
  mapNewAddressInfo,
  mapNewCustomerInfo,
  mapToEditProfileType,
} from './accountMappers';
import { fetchUserHeaderDetailsData, type SessionSummary } from './pageHeader';
import { fetchUserRewards } from './rewardsAccount';
import { guardCustomer } from './guardCustomer';
import type { CurrentUserReply, StatesReply } from './wire';

const REFETCH_DELAY_MS = 2000;

/** The back end requires a login and a password, but any text will do: the cookies identify the customer. */
const PLACEHOLDER = 'auto';

export interface UserIdentity {
  profileId: string;
  rewardsId: string;
  userType: number;
}

async function reportAndThrow(error: unknown): Promise<never> {
  notifyAboutError(error);
  throw error;
}

export async function startSession(): Promise<unknown> {
  try {
    return await getRequest(URLBuilderNew.getStartSessionUrl());
  } catch {
    notifyAboutError('START SESSION ERROR');
    throw new Error('START SESSION ERROR');
  }
}

/** Signs the customer in again with the cookies. If the back end rejects that, the customer is signed out. */
export async function renewSession(): Promise<true> {
  const customer = guardCustomer();
  try {
    await renewalRequest(URLBuilderNew.getLoginUserV2(), {
      login: PLACEHOLDER,
      password: PLACEHOLDER,
      autoLogin: 'true',
    });
    return true;
  } catch (error) {
    // A customer who has signed in meanwhile must stay signed in.
    if (isRejection(error) && !customer.hasChanged()) await services().endExpiredSession();
    notifyAboutError(error, 'AUTO LOGIN ERROR');
    throw new Error('RENEW SESSION ERROR');
  }
}

const startAccountRequest = latestAnswerOnly();

/** Resolves to null when nobody is signed in, and to undefined after a failure. */
export async function fetchUserDetails(): Promise<CustomerInfo | null | undefined> {
  const request = startAccountRequest();
  try {
    const reply = await retryOnce(() => getRequest<CurrentUserReply>(URLBuilderNew.getCurrentUserUrl()));
    // An empty account must not replace the customer in the store.
    if (!reply.id) return null;

    const customer = mapNewCustomerInfo(reply);
    if (!request.acceptAnswer()) return customer;
    const address = reply.addresses?.items?.[0];
    if (address) dispatch({ type: UPDATE_ADDRESS_INFO, payload: mapNewAddressInfo(address) });
    AppCenterTracker.setUserId(customer.profileId ?? '');
    dispatch({ type: SET_CUSTOMER_INFO, payload: customer });
    dispatch({
      type: UPDATE_CUSTOMER_SUBSCRIPTION_INFO,
      payload: {
        receivePromoAndSpecialEvents: reply.receivePromoAndSpecialEvents ?? false,
        receivePromoPrint: reply.receivePromoPrint === '1',
        receiveRecalls: false,
        receiveTSB: false,
      },
    });
    return customer;
  } catch (error) {
    notifyAboutError(error);
    return undefined;
  }
}

/** Right after a sign-in, the back end may not have checked yet for `loyaltyAccountAlerts`. */
const refetchUserDetailsAfterTimeout = () => wait(REFETCH_DELAY_MS).then(fetchUserDetails);

let isIncomplete = false;

/** Home shows the name and the balance, so both are read at the same time. */
const fetchAccount = ({ isAnonymous, userType }: SessionSummary) => ({
  customer: isAnonymous ? null : fetchUserDetails(),
  rewards:
    !isAnonymous && userType === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED ? fetchUserRewards() : undefined,
});

/** Reads everything after a start, a sign-in or a sign-out. Never fails: without an answer, the old data stays. */
export async function fetchAllUserData(refreshCart = false): Promise<UserIdentity> {
  let account: ReturnType<typeof fetchAccount> | undefined;
  // Runs while the cart and the vehicles are still being read.
  const fetchAccountEarly = (summary: SessionSummary) => {
    account = fetchAccount(summary);
  };
  const header = await fetchUserHeaderDetailsData(refreshCart, fetchAccountEarly);
  account ??= fetchAccount(header);
  const customer = header.isAnonymous ? null : await account.customer;
  isIncomplete = !!header.isUnanswered || (!header.isAnonymous && !customer);
  const { rewardsId = '' } = header;
  const userType = header.isUnanswered && customer ? Number(customer.userType) : header.userType;
  // An empty list means that there are no alerts, so only a missing one is read again.
  if (customer?.customerID && !customer.loyaltyAccountAlerts) void refetchUserDetailsAfterTimeout();
  // The cart and the shelves wait for this function but don't need the balance, so the timeout is short.
  if (customer && userType === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED)
    await withTimeout(account.rewards ?? fetchUserRewards(), { timeoutMs: OPTIONAL_TIMEOUT_MS }).catch(
      () => {},
    );
  return { profileId: customer?.profileId ?? '', rewardsId, userType };
}

/** Reads the data again if the last `fetchAllUserData` failed in part. */
export async function fetchMissingUserData(): Promise<void> {
  if (!isIncomplete) return;
  isIncomplete = false; // one at a time
  await fetchAllUserData();
}

export async function updateProfile(
  profile: EditedProfile,
  address: Partial<AddressInfo>,
  subscriptions: EditedSubscriptions | null,
): Promise<CurrentUserReply> {
  const reply = await patchRequest<CurrentUserReply>(
    URLBuilderNew.getCurrentUserUrl(),
    mapToEditProfileType(profile, address, subscriptions),
  ).catch(reportAndThrow);
  startAccountRequest().acceptAnswer(); // makes reads in flight stale: they may have the old profile
  return reply;
}

export const fetchStates = (): Promise<StatesReply> =>
  getRequest<StatesReply>(URLBuilderNew.getStatesUrl()).catch(reportAndThrow);

export const logoutUser = (): Promise<unknown> =>
  postRequest(URLBuilderNew.getLogoutUrl()).catch(reportAndThrow);

export const deleteUser = async (): Promise<void> => {
  await deleteRequest(URLBuilderNew.getCurrentUserUrl()).catch(reportAndThrow);
};
