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

/** The back end only wants to see something in the two fields: the cookies tell it who the customer is. */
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

/** Signs the customer in again without asking them. When the back end no longer knows them, they are signed out. */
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
    // Whoever has signed in meanwhile has nothing to do with it.
    if (isRejection(error) && !customer.hasChanged()) await services().endLapsedSession();
    notifyAboutError(error, 'AUTO LOGIN ERROR');
    throw new Error('RENEW SESSION ERROR');
  }
}

const askForCustomer = latestAnswerOnly();

export async function fetchUserDetails(): Promise<CustomerInfo | null | undefined> {
  const request = askForCustomer();
  try {
    const reply = await retryOnce(() => getRequest<CurrentUserReply>(URLBuilderNew.getCurrentUserUrl()));
    // Nobody: it must not take the place of the customer.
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

/** Right after a sign-in the back end may not know yet which notices the customer has to see. */
const refetchUserDetailsAfterTimeout = () => wait(REFETCH_DELAY_MS).then(fetchUserDetails);

let isIncomplete = false;

/** Home greets with name and balance, so neither waits for the other. */
const readAccount = ({ isAnonymous, userType }: SessionSummary) => ({
  customer: isAnonymous ? null : fetchUserDetails(),
  rewards:
    !isAnonymous && userType === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED ? fetchUserRewards() : undefined,
});

/** All that is to be known after a start, a sign-in or a sign-out. It never fails: without an answer, what was known stays. */
export async function fetchAllUserData(refreshCart = false): Promise<UserIdentity> {
  let account: ReturnType<typeof readAccount> | undefined;
  // While their cart and vehicles are still being read.
  const readEarly = (summary: SessionSummary) => {
    account = readAccount(summary);
  };
  const header = await fetchUserHeaderDetailsData(refreshCart, readEarly);
  account ??= readAccount(header);
  const customer = header.isAnonymous ? null : await account.customer;
  isIncomplete = !!header.isUnanswered || (!header.isAnonymous && !customer);
  const { rewardsId = '' } = header;
  const userType = header.isUnanswered && customer ? Number(customer.userType) : header.userType;
  // An empty list is an answer: there are no notices.
  if (customer?.customerID && !customer.loyaltyAccountAlerts) void refetchUserDetailsAfterTimeout();
  // Cart and shelves wait for all this, and need no balance.
  if (customer && userType === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED)
    await withTimeout(account.rewards ?? fetchUserRewards(), { timeoutMs: OPTIONAL_TIMEOUT_MS }).catch(
      () => {},
    );
  return { profileId: customer?.profileId ?? '', rewardsId, userType };
}

/** Asks again for what could not be had. */
export async function completeUserData(): Promise<void> {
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
  askForCustomer().acceptAnswer(); // what is still being read may tell of the time before
  return reply;
}

export const fetchStates = (): Promise<StatesReply> =>
  getRequest<StatesReply>(URLBuilderNew.getStatesUrl()).catch(reportAndThrow);

export const logoutUser = (): Promise<unknown> =>
  postRequest(URLBuilderNew.getLogoutUrl()).catch(reportAndThrow);

export const deleteUser = async (): Promise<void> => {
  await deleteRequest(URLBuilderNew.getCurrentUserUrl()).catch(reportAndThrow);
};
