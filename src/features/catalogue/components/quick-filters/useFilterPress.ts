import { useEffect, useEffectEvent, useRef } from 'react';
import { constructAnalyticsFilterEvent } from '@/analytics/payloads/filterData';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { removeFilterFromRefinementUrl } from '../../api/refinementUrl';
import {
  type FilterType,
  removeFilterAnalyticsState,
  setFilterAnalyticsState,
} from '../../state/filterAnalyticsSlice';
import { getProductListData } from '../../state/productListSlice';
import type { Refinement } from '../../state/productRecords';
import { reloadProductList } from '../../state/reloadProductList';

/** Returns the refinement URL after a press. The URL of a selected filter may still contain that filter. */
const getTapUrl = ({ selected, refinementUrl, filterId }: Refinement): string =>
  selected ? removeFilterFromRefinementUrl(refinementUrl, filterId) : refinementUrl;

/**
 * Returns the press handler of the filters: it adds a filter, or removes a selected one. The filter's state changes
 * when the list has loaded.
 */
export function useFilterPress(productListKey: string, filterType: FilterType) {
  const dispatch = useAppDispatch();
  const { addMonetateEvent } = useTrackMonetateEvent();
  const { loading } = useAppSelector(getProductListData(productListKey));
  const presses = useRef<Refinement[]>([]);

  /** Finds the filter in the current list. */
  function find({ filterGroup, filterId }: Refinement) {
    const { results } = getProductListData(productListKey)(getState());
    const { oneClickFilters = [], selectedFilters = [], mappedFilters = {} } = results ?? {};
    const filters =
      filterType === 'One Click'
        ? oneClickFilters
        : [...Object.values(mappedFilters).flat(), ...selectedFilters];
    return filters.find((filter) => filter.filterId === filterId && filter.filterGroup === filterGroup);
  }

  function toggle(filter: Refinement) {
    const filterEventData = constructAnalyticsFilterEvent({ ...filter, type: filterType });
    dispatch(
      filter.selected
        ? removeFilterAnalyticsState({ filter })
        : setFilterAnalyticsState({ filter, filterType }),
    );
    const refinementUrl = getTapUrl(filter);
    void dispatch(reloadProductList({ productListKey, addMonetateEvent, refinementUrl, filterEventData }));
  }

  /**
   * A filter's URL is based on the list that it came with, so a press waits until the list has loaded. It doesn't wait
   * for the prices.
   */
  function processPresses() {
    while (!getProductListData(productListKey)(getState()).loading) {
      const nextPress = presses.current.shift();
      if (!nextPress) return;
      const filter = find(nextPress);
      // Ignores a second press on the same filter that was made before the list had loaded.
      if (filter?.selected === nextPress.selected) toggle(filter);
    }
  }
  const onListLoaded = useEffectEvent(processPresses);
  useEffect(() => {
    if (!loading) onListLoaded();
  }, [loading]);

  return (filter: Refinement) => {
    presses.current.push(filter);
    processPresses();
  };
}
