import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { setAllFilterAnalyticsState } from '../../state/filterAnalyticsSlice';
import { getProductListData } from '../../state/productListSlice';

/**
 * Other lists have filters too, so a list that comes to the front notes its own anew for the reports. Not so on the way
 * back from the filter screens: call what this returns before they open.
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
