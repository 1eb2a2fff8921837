import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FETCH_SHOP_CATEGORIES } from '@/core/constants';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { fetchCategories } from './shopCategoriesThunks';

/** Loads the shop's categories again at each visit of the screen if some are missing. */
export function useRetryCategories(isEnabled = true): void {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      const { errors, shopCategories: loadedCategories } = getState();
      const hasFailed = errors.some(({ id }) => id === FETCH_SHOP_CATEGORIES);
      const isPopularMissing = loadedCategories.allCategories && !loadedCategories.popularCategories;
      if (isEnabled && (hasFailed || isPopularMissing)) void dispatch(fetchCategories());
    }, [dispatch, isEnabled]),
  );
}
