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

/** The list as it is after a press. The address of a selected filter may still hold it. */
const getTapUrl = ({ selected, refinementUrl, filterId }: Refinement): string =>
  selected ? removeFilterFromRefinementUrl(refinementUrl, filterId) : refinementUrl;

/**
 * For the press on a filter: applies it, or takes away one that is selected. Nothing is ticked before the list has come
 * back.
 */
export function useFilterPress(productListKey: string, filterType: FilterType) {
  const dispatch = useAppDispatch();
  const { addMonetateEvent } = useTrackMonetateEvent();
  const { loading } = useAppSelector(getProductListData(productListKey));
  const presses = useRef<Refinement[]>([]);

  /** As the list has it now. */
  function find({ filterGroup, filterId }: Refinement) {
    const { results } = getProductListData(productListKey)(getState());
    const { oneClickFilters = [], selectedFilters = [], mappedFilters = {} } = results ?? {};
    const filters =
      filterType === 'One Click'
        ? oneClickFilters
        : [...Object.values(mappedFilters).flat(), ...selectedFilters];
    return filters.find((one) => one.filterId === filterId && one.filterGroup === filterGroup);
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

  /** A filter's address leads on from the list as it was: a second press waits for the list, though not for its prices. */
  function followPresses() {
    while (!getProductListData(productListKey)(getState()).loading) {
      const pressed = presses.current.shift();
      if (!pressed) return;
      const filter = find(pressed);
      // Else it was pressed twice for lack of an answer.
      if (filter?.selected === pressed.selected) toggle(filter);
    }
  }
  const goOn = useEffectEvent(followPresses);
  useEffect(() => {
    if (!loading) goOn();
  }, [loading]);

  return (filter: Refinement) => {
    presses.current.push(filter);
    followPresses();
  };
}
