import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { setAllFilterAnalyticsState } from '../../state/filterAnalyticsSlice';
import type { Refinement } from '../../state/productRecords';

/**
 * Other lists have filters too, so a list that comes back to the front notes its own anew for the reports. Not so on the
 * way back from the filter screens: call what this returns before they open.
 */
export function useFilterResync(selectedFilters: Refinement[]): () => void {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isDue = useRef(true);
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (isDue.current) dispatch(setAllFilterAnalyticsState({ filters: selectedFilters }));
        isDue.current = true;
      }),
    [navigation, dispatch, selectedFilters],
  );
  return () => {
    isDue.current = false;
  };
}
