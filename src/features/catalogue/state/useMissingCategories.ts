import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FETCH_SHOP_CATEGORIES } from '@/core/constants';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { fetchCategories } from './shopCategoriesThunks';

/** Each visit of the screen asks again for those of the shop's categories that couldn't be read. */
export function useMissingCategories(isWanted = true): void {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      const { errors, shopCategories: known } = getState();
      const hasFailed = errors.some(({ id }) => id === FETCH_SHOP_CATEGORIES);
      const lacksPopular = known.allCategories && !known.popularCategories;
      if (isWanted && (hasFailed || lacksPopular)) void dispatch(fetchCategories());
    }, [dispatch, isWanted]),
  );
}
