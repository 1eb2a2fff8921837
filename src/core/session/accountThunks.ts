import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { round } from '@/analytics/reporting/performance';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import {
  ANALYTICS_NAME_SERVICE_CALL_EVENT,
  GET_PROFILE,
  LOADING_TAGS,
  LOGOUT,
  SET_CUSTOMER_INFO,
  STORAGE_KEYS,
  UPDATE_ADDRESS_INFO,
  UPDATE_CUSTOMER_SUBSCRIPTION_INFO,
} from '@/core/constants';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { handleServiceError, WebserviceFormError } from '@/core/http/serviceErrors';
import { setItem } from '@/core/storage/storage';
import { addError, removeErrors } from '@/core/store/errors';
import { whileLoading } from '@/core/store/loading';
import type { AppDispatch, AppThunk } from '@/core/store/store';
import { clearCart } from '@/features/cart/state/cartSlice';
import { clearSaveForLater } from '@/features/cart/state/saveForLaterSlice';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { clearManagedCookies } from '@/platform/cookie-manager';
import { afterSplash } from '@/platform/splash';
import {
  mapNewAddressInfo,
  mapNewCustomerInfo,
  type AddressInfo,
  type EditedProfile,
  type EditedSubscriptions,
} from './accountMappers';
import { setLoggedIn } from './loginState';
import { fetchAllUserData, fetchStates, logoutUser, updateProfile } from './sessionApi';
import { resetStoreToInitialValues } from './userSlice';
import { watchSession } from './watchSession';

const trackServiceCall = (name: string, status: 'started' | 'successful' | 'failure', response?: unknown) =>
  trackEvent(ANALYTICS_NAME_SERVICE_CALL_EVENT, {
    name,
    status,
    ...(response !== undefined && { response }),
  });

const trackFailure = (name: string, error: unknown) => {
  const { code = null, message = null } = (error ?? {}) as { code?: unknown; message?: string };
  trackServiceCall(name, 'failure', { code, message });
};

async function readProfile(dispatch: AppDispatch): Promise<boolean> {
  const startedAt = Date.now();
  dispatch(removeErrors([GET_PROFILE]));
  try {
    trackServiceCall('get_profile_details', 'started');
    await afterSplash(); // the first screen can be used without
    await fetchAllUserData();
    AppCenterTracker.trackEvent(`performance-report-initial-data-${ServiceModuleBridge.env}`, {
      msToComplete: String(round(Date.now() - startedAt) ?? 0),
    });
    return true;
  } catch (error) {
    trackFailure('get_profile_details', error);
    dispatch(addError({ id: GET_PROFILE, message: 'Hmm... Something went wrong. Please try again later.' }));
    return false;
  }
}

/** Reads all that the back end knows of the customer. Resolves to false only when the app itself failed. */
export const getProfileDetails =
  (showLoading = true): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    showLoading
      ? whileLoading(LOADING_TAGS.GET_PROFILE_DETAILS, () => readProfile(dispatch))
      : readProfile(dispatch);

/** Resolves to null, or to the error whose `formExceptions` are to be shown. */
export const editProfile =
  (
    profile: EditedProfile,
    address: Partial<AddressInfo>,
    subscriptions: EditedSubscriptions | null,
  ): AppThunk<Promise<WebserviceFormError | null>> =>
  (dispatch) =>
    whileLoading(LOADING_TAGS.MY_PROFILE_UPDATE, async () => {
      const session = watchSession();
      try {
        trackServiceCall('update_user_profile', 'started');
        const reply = await updateProfile(profile, address, subscriptions);
        if (!reply || session.isOver()) return null;
        // A password that the back end sends back is nothing for analytics; JSON leaves the absent one out.
        trackServiceCall('update_user_profile', 'successful', { ...reply, password: undefined });

        const newAddress = reply.addresses?.items?.[0];
        if (newAddress) dispatch({ type: UPDATE_ADDRESS_INFO, payload: mapNewAddressInfo(newAddress) });
        dispatch({ type: SET_CUSTOMER_INFO, payload: mapNewCustomerInfo(reply) });
        if (subscriptions) {
          const { receivePromoAndSpecialEvents = false, receivePromoPrint = false } = subscriptions;
          dispatch({
            type: UPDATE_CUSTOMER_SUBSCRIPTION_INFO,
            payload: { receivePromoAndSpecialEvents, receivePromoPrint },
          });
        }
        return null;
      } catch (error) {
        const { errorDetails = [] } = handleServiceError(error);
        trackFailure('update_user_profile', error);
        const messages = errorDetails.flatMap((detail) => detail.errorMessageDefault ?? []);
        return new WebserviceFormError(
          messages.length > 0 ? messages : ['Hmm... Something went wrong. Please try again later.'],
        );
      }
    });

export interface StateOption {
  label: string;
  value: string;
}

/** The states of the country by their codes, or null when they can't be had. */
export const getStates = (): AppThunk<Promise<StateOption[] | null>> => () =>
  whileLoading(LOADING_TAGS.MY_PROFILE_UPDATE, async () => {
    try {
      trackServiceCall('get_states', 'started');
      const reply = await fetchStates();
      if (!reply?.US) {
        trackServiceCall('get_states', 'failure');
        return null;
      }
      trackServiceCall('get_states', 'successful', reply);
      const codes = reply.US.map(({ stateCode }) => stateCode).sort((one, other) => one.localeCompare(other));
      return codes.map((code) => ({ label: code, value: code }));
    } catch (error) {
      trackFailure('get_states', error);
      return null;
    }
  });

/** Clears the phone of the customer and begins the session of a guest, whatever the back end knows of it. */
export const forgetCustomer = (): AppThunk<Promise<void>> => async (dispatch) => {
  await clearManagedCookies();
  await ServiceModuleBridge.clearCookies();

  dispatch(setVehicleState({ defaultVehicle: null, vehicles: [], vehicleCount: 0 }));
  dispatch(clearCart());
  dispatch(clearSaveForLater());
  void setItem(STORAGE_KEYS.CART_ITEMS_LOCAL_STORAGE, '{}');
  dispatch(resetStoreToInitialValues());
  setLoggedIn(false);
  AppCenterTracker.setUserId('');

  // Last, else the reset would take what this reads for the guest.
  await fetchAllUserData();
};

const home = { index: 0, routes: [{ name: 'HomeTab', state: { routes: [{ name: 'Home' }] } }] };

/** What the sign-out needs of a screen's navigation. */
interface Resettable {
  reset(state: { routes: { name: string }[] }): void;
}

/** Signs the customer out. When the back end refuses, they stay signed in. */
export const logout =
  (byUser: boolean, navigation?: Resettable, resetNavigation = true): AppThunk<Promise<void>> =>
  (dispatch) =>
    whileLoading(LOADING_TAGS.SIGN_OUT, async () => {
      if (byUser) trackEvent('Logout', { My_Account_Clicks: 'Logout' });
      dispatch(removeErrors([LOGOUT]));
      try {
        if (byUser) trackEvent('Logout Button Click', { logout_status: 'Logout Sucessful' });
        await logoutUser();
        await dispatch(forgetCustomer());
      } catch {
        if (byUser) trackEvent('Logout Button Click', { logout_status: 'Logout failure' });
        dispatch(addError({ id: LOGOUT, message: 'Hmm ... Something went wrong. Please try again later.' }));
        return;
      }
      if (resetNavigation) navigation?.reset(home);
    });
