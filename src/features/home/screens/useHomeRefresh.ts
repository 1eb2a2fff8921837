import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { FETCH_SHOP_CATEGORIES } from '@/core/constants';
import { getProfileDetails } from '@/core/session/accountThunks';
import { fetchMissingUserData } from '@/core/session/sessionApi';
import { clearScreenFromErrors } from '@/core/store/errors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { fetchCategories } from '@/features/catalogue/state/shopCategoriesThunks';
import { refreshGarage } from '@/features/garage/state/vehicleThunks';

/** What pulling Home down does. The cards stay while what they show is read again. */
export function useHomeRefresh(reloadContent?: () => Promise<unknown>) {
  const dispatch = useAppDispatch();
  const [runOne, refreshing] = useOneAtATime();
  const hasFailed = useAppSelector((state) => state.errors.some(({ id }) => id === FETCH_SHOP_CATEGORIES));

  const reloadCategories = () => {
    dispatch(clearScreenFromErrors([FETCH_SHOP_CATEGORIES]));
    return dispatch(fetchCategories());
  };
  const reloadData = async () => {
    // Where the editors lay Home out, that is all there is to read, but for what has failed.
    if (reloadContent) {
      await Promise.all([reloadContent(), fetchMissingUserData(), hasFailed && reloadCategories()]);
      return;
    }
    await Promise.all([reloadCategories(), dispatch(getProfileDetails(false))]);
    await refreshGarage();
  };

  return { refreshing, onRefresh: () => void runOne(reloadData) };
}
