import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { setAllFilterAnalyticsState } from '../../state/filterAnalyticsSlice';
import { getProductListData } from '../../state/productListSlice';

/**
 * Analytics knows the filters of only one list at a time, so a list that gets the focus stores its own. Call the
 * returned function before the filter screens open: on the way back from them, nothing needs to be stored.
 */
export function useFilterResync(productListKey: string): () => void {
  const dispatch = useAppDispatch();
  const isDue = useRef(true);
  useFocusEffect(
    useCallback(() => {
      const { selectedFilters: filters = [] } = getProductListData(productListKey)(getState()).results ?? {};
      if (isDue.current) dispatch(setAllFilterAnalyticsState({ filters }));
      isDue.current = true;
    }, [dispatch, productListKey]),
  );
  return () => {
    isDue.current = false;
  };
}
