import { isAxiosError } from 'axios';
import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import {
  SET_CUSTOMER_INFO,
  UPDATE_ADDRESS_INFO,
  UPDATE_CUSTOMER_SUBSCRIPTION_INFO,
  UPDATE_LOYALTY_ACCOUNT_INFO,
  USER_TYPE,
} from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { connected } from '@/core/http/connections';
import { deleteRequest, getRequest, patchRequest, postRequest } from '@/core/http/requests';
import { dispatch, getState } from '@/core/store/storeAccess';
import {
  type AddressInfo,
  type CustomerInfo,
  type EditedProfile,
  type EditedSubscriptions,
  mapActivityRewards,
  mapNewAddressInfo,
  mapNewCustomerInfo,
  mapNewLoyaltyAccountInfo,
  mapToEditProfileType,
  type RewardsActivityLine,
} from './accountMappers';
import { setLoggedIn } from './loginState';
import { fetchUserHeaderDetailsData } from './pageHeader';
import { isUserLoggedSelector } from './userSlice';
import { watchSession } from './watchSession';
import type { CurrentUserReply, LoyaltyAccountReply, RewardsActivityReply, StatesReply } from './wire';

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

/** The back end has said no. A lost connection or a server in trouble says nothing of the customer. */
const isRefused = (error: unknown) => isAxiosError(error) && !!error.response && error.response.status < 500;

/** Signs the customer in again without asking them. When the back end no longer knows them, they are signed out. */
export async function renewSession(): Promise<true> {
  const session = watchSession();
  try {
    await postRequest(URLBuilderNew.getLoginUserV2(), {
      login: PLACEHOLDER,
      password: PLACEHOLDER,
      autoLogin: 'true',
    });
    return true;
  } catch (error) {
    if (isRefused(error) && !session.isOver()) {
      // Not awaited: the sign-out's own request may have to wait until this renewal has ended.
      if (isUserLoggedSelector(getState())) void dispatch(connected().logout(false));
      setLoggedIn(false);
    }
    notifyAboutError(error, 'AUTO LOGIN ERROR');
    throw new Error('RENEW SESSION ERROR');
  }
}

export async function fetchUserDetails(): Promise<CustomerInfo | null | undefined> {
  const session = watchSession();
  try {
    const reply = await getRequest<CurrentUserReply | ''>(URLBuilderNew.getCurrentUserUrl());
    if (!reply || session.isOver()) return null;

    const address = reply.addresses?.items?.[0];
    if (address) dispatch({ type: UPDATE_ADDRESS_INFO, payload: mapNewAddressInfo(address) });
    const customer = mapNewCustomerInfo(reply);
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
async function refetchUserDetailsAfterTimeout(): Promise<void> {
  const session = watchSession();
  await new Promise((resolve) => setTimeout(resolve, REFETCH_DELAY_MS));
  if (!session.isOver()) await fetchUserDetails();
}

export async function fetchUserRewards(): Promise<void> {
  const session = watchSession();
  try {
    const reply = await getRequest<LoyaltyAccountReply | ''>(URLBuilderNew.getRewardsUrl());
    if (session.isOver()) return;
    dispatch({
      type: UPDATE_LOYALTY_ACCOUNT_INFO,
      payload: reply ? mapNewLoyaltyAccountInfo(reply) : null,
    });
  } catch (error) {
    notifyAboutError(error);
  }
}

/** All that is to be known after a start, a sign-in or a sign-out. It never fails: without an answer there is a guest. */
export async function fetchAllUserData(refreshCart = false): Promise<UserIdentity> {
  const { isAnonymous, userType, rewardsId = '' } = await fetchUserHeaderDetailsData(refreshCart);
  const customer = isAnonymous ? null : await fetchUserDetails();
  // An empty list is an answer: there are no notices.
  if (customer?.customerID && !customer.loyaltyAccountAlerts) void refetchUserDetailsAfterTimeout();
  if (customer && userType === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED) await fetchUserRewards();
  return { profileId: customer?.profileId ?? '', rewardsId, userType };
}

export async function fetchUserActivityRewards(
  rewardsId: string | number,
  query?: object,
): Promise<RewardsActivityLine[]> {
  try {
    const url = URLBuilderNew.getRewardsDetailUrl(rewardsId);
    return mapActivityRewards(await getRequest<RewardsActivityReply>(url, query));
  } catch (error) {
    notifyAboutError(error);
    return [];
  }
}

export const updateProfile = (
  profile: EditedProfile,
  address: Partial<AddressInfo>,
  subscriptions: EditedSubscriptions | null,
): Promise<CurrentUserReply | ''> =>
  patchRequest<CurrentUserReply | ''>(
    URLBuilderNew.getCurrentUserUrl(),
    mapToEditProfileType(profile, address, subscriptions),
  ).catch(reportAndThrow);

export const fetchStates = (): Promise<StatesReply> =>
  getRequest<StatesReply>(URLBuilderNew.getStatesUrl()).catch(reportAndThrow);

export const logoutUser = (): Promise<unknown> =>
  postRequest(URLBuilderNew.getLogoutUrl()).catch(reportAndThrow);

export const deleteUser = async (): Promise<void> => {
  await deleteRequest(URLBuilderNew.getCurrentUserUrl()).catch(reportAndThrow);
};
