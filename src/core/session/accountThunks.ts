import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { round } from '@/analytics/reporting/performance';
import { trackServiceCall, trackServiceFailure } from '@/analytics/reporting/serviceCalls';
import {
  GET_PROFILE,
  LOADING_TAGS,
  SET_CUSTOMER_INFO,
  SOMETHING_WENT_WRONG,
  UPDATE_ADDRESS_INFO,
  UPDATE_CUSTOMER_SUBSCRIPTION_INFO,
} from '@/core/constants';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { withTimeout } from '@/core/withTimeout';
import { handleServiceError, isRejection, WebserviceFormError } from '@/core/http/serviceErrors';
import { addError, removeErrors } from '@/core/store/errors';
import { whileLoading } from '@/core/store/loading';
import type { AppDispatch, AppThunk } from '@/core/store/store';
import { getState } from '@/core/store/storeAccess';
import { afterSplash } from '@/platform/splash';
import {
  mapNewAddressInfo,
  mapNewCustomerInfo,
  mapToEditProfileType,
  type AddressInfo,
  type EditedProfile,
  type EditedSubscriptions,
} from './accountMappers';
import { fetchAllUserData, fetchUserDetails, updateProfile } from './sessionApi';

async function readProfile(dispatch: AppDispatch): Promise<boolean> {
  const startedAt = Date.now();
  dispatch(removeErrors([GET_PROFILE]));
  try {
    trackServiceCall('get_profile_details', 'started');
    await afterSplash(); // the first screen doesn't need the account
    await fetchAllUserData();
    AppCenterTracker.trackEvent(`performance-report-initial-data-${ServiceModuleBridge.env}`, {
      msToComplete: String(round(Date.now() - startedAt) ?? 0),
    });
    return true;
  } catch (error) {
    trackServiceFailure('get_profile_details', error);
    dispatch(addError({ id: GET_PROFILE, message: SOMETHING_WENT_WRONG }));
    return false;
  }
}

/** Reads all data of the customer. Failed requests don't count: it resolves to false only after an error in the app itself. */
export const getProfileDetails =
  (showLoading = true): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    showLoading
      ? whileLoading(LOADING_TAGS.GET_PROFILE_DETAILS, () => readProfile(dispatch))
      : readProfile(dispatch);

/** Resolves to null, or to the error whose `formExceptions` the form shows. */
export const editProfile =
  (
    profile: EditedProfile,
    address: Partial<AddressInfo>,
    subscriptions: EditedSubscriptions | null,
  ): AppThunk<Promise<WebserviceFormError | null>> =>
  (dispatch) =>
    whileLoading(LOADING_TAGS.MY_PROFILE_UPDATE, async () => {
      try {
        trackServiceCall('update_user_profile', 'started');
        const reply = await withTimeout(updateProfile(profile, address, subscriptions));
        // The reply to a saved change may be empty. Then the profile is read again.
        if (!reply.id) {
          await fetchUserDetails();
          return null;
        }
        // The reply may contain the password, which must not reach analytics. JSON leaves out undefined fields.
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
        trackServiceFailure('update_user_profile', error);
        const messages = errorDetails.flatMap((detail) => detail.errorMessageDefault ?? []);
        const texts = messages.length > 0 ? messages : [SOMETHING_WENT_WRONG];
        return new WebserviceFormError(texts, undefined, { cause: error });
      }
    });

/** Missing parts stay as they are. */
export interface ProfileChange {
  info?: EditedProfile;
  address?: Partial<AddressInfo>;
  subscriptions?: EditedSubscriptions;
}

/** The whole profile with the change in it: the back end doesn't accept single fields. */
function mergeProfile({ info, address, subscriptions }: ProfileChange = {}) {
  const { customerInfo, homeAddressInfo, profileAdditionalInfo } = getState().user;
  return [
    { ...customerInfo, ...info },
    { ...homeAddressInfo, ...address },
    { ...profileAdditionalInfo, ...subscriptions },
  ] as const;
}

/** Reads the profile again and tells whether the change is already in it. Needed when the answer was lost. */
async function isSaved(change: ProfileChange): Promise<boolean> {
  if (!(await fetchUserDetails())) return false;
  const [changedProfile, currentProfile] = [mergeProfile(change), mergeProfile()].map((profile) =>
    JSON.stringify(mapToEditProfileType(...profile)),
  );
  return changedProfile === currentProfile;
}

/**
 * Changes only the given parts of the profile. The back end accepts only a whole profile, so the latest one is read first:
 * it may have been changed on the web site.
 */
export const changeProfile =
  (change: ProfileChange): AppThunk<Promise<WebserviceFormError | null>> =>
  (dispatch) =>
    whileLoading(LOADING_TAGS.MY_PROFILE_UPDATE, async () => {
      if (!(await fetchUserDetails())) return new WebserviceFormError([SOMETHING_WENT_WRONG]);
      const save = () => dispatch(editProfile(...mergeProfile(change)));
      const failure = await save();
      if (!failure || isRejection(failure.cause)) return failure;
      // A password can't be read back to check it, but setting it twice does no harm.
      if (change.info?.password) return save();
      return (await isSaved(change)) ? null : failure;
    });
