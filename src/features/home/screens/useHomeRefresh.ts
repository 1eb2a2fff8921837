/*
 * Turns a pull on Home into one reload, run through useOneAtATime, whose second value becomes
 * refreshing. Whether the caller passes reloadContent decides between a reload of editorial
 * content and one of categories, profile and garage.
 */
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { FETCH_SHOP_CATEGORIES } from '@/core/constants';
import { getProfileDetails } from '@/core/session/accountThunks';
import { fetchMissingUserData } from '@/core/session/sessionApi';
import { clearScreenFromErrors } from '@/core/store/errors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { fetchCategories } from '@/features/catalogue/state/shopCategoriesThunks';
import { refreshGarage } from '@/features/garage/state/vehicleThunks';

/** Handles pull-to-refresh. The cards stay visible meanwhile. */
export function useHomeRefresh(reloadContent?: () => Promise<unknown>) {
  const dispatch = useAppDispatch();
  const [runOne, refreshing] = useOneAtATime();
  const hasFailed = useAppSelector((state) => state.errors.some(({ id }) => id === FETCH_SHOP_CATEGORIES));

  const reloadCategories = () => {
    dispatch(clearScreenFromErrors([FETCH_SHOP_CATEGORIES]));
    return dispatch(fetchCategories());
  };
  const reloadData = async () => {
    // With editorial content, only that content is reloaded, and data that failed to load before.
    if (reloadContent) {
      // Without an earlier failure the last entry is just false, which Promise.all accepts as
      // already settled.
      await Promise.all([reloadContent(), fetchMissingUserData(), hasFailed && reloadCategories()]);
      return;
    }
    await Promise.all([reloadCategories(), dispatch(getProfileDetails(false))]);
    // Starts only after the categories and the profile have both resolved; if either rejects, the
    // garage isn't refreshed.
    await refreshGarage();
  };

  return { refreshing, onRefresh: () => void runOne(reloadData) };
}
