import { useState } from 'react';
import { FETCH_SHOP_CATEGORIES } from '@/core/constants';
import { getProfileDetails } from '@/core/session/accountThunks';
import { clearScreenFromErrors } from '@/core/store/errors';
import { useAppDispatch } from '@/core/store/hooks';
import { fetchCategories } from '@/features/catalogue/state/shopCategoriesThunks';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';

/** What pulling Home down does. The cards stay while what they show is read again. */
export function useHomeRefresh() {
  const dispatch = useAppDispatch();
  const [refreshing, setRefreshing] = useState(false);

  const reloadData = async () => {
    dispatch(clearScreenFromErrors([FETCH_SHOP_CATEGORIES]));
    await Promise.all([dispatch(fetchCategories()), dispatch(getProfileDetails(false))]);
    await dispatch(fetchVehiclesThunk(false));
  };

  const onRefresh = () => {
    setRefreshing(true);
    void reloadData().finally(() => setRefreshing(false));
  };
  return { refreshing, onRefresh };
}
