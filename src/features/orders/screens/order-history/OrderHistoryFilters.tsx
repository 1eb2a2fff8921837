/*
 * Builds the two filters of the order history for `ListFilters`. The chosen values belong to the
 * caller: a choice goes out through `changeFilter` and comes back in `filter`.
 */
import { ListFilters } from '@/components/kv-mobile-components/lists/ListFilters';
import { createServiceHistoryDateFilter } from '@/core/dateFilters';
import { orderHistoryFilters, orderStatusFilters } from '../../state/orderFilters';
import type { HistoryFilter } from './useOrderHistory';

interface OrderHistoryFiltersProps {
  isV3: boolean;
  filter: HistoryFilter;
  /**
   * Gets only the field that changed, so the caller must merge it with the other one.
   */
  changeFilter: (change: Partial<HistoryFilter>) => void;
  /**
   * Used only if `isV3` is true; the options keep the order of this list.
   */
  years: string[];
}

/** Filters by status and year. The older history has filters by date and purchase type. */
export function OrderHistoryFilters({ isV3, filter, changeFilter, years }: OrderHistoryFiltersProps) {
  // Both histories share these fields: `period` holds a year or a date option, and `kind` a status
  // or a purchase type, depending on `isV3`.
  const period = { chosen: filter.period, onChoose: (value: string) => changeFilter({ period: value }) };
  const kind = { chosen: filter.kind, onChoose: (value: string) => changeFilter({ kind: value }) };
  const yearOptions = years.map((year) => ({ label: year, value: year }));
  const filters = isV3
    ? [
        { label: 'Status', name: 'filter by order status', options: orderStatusFilters, ...kind },
        { label: 'Year', name: 'filter by year', options: yearOptions, ...period },
      ]
    : [
        {
          label: 'Date',
          name: 'filter by date menu',
          options: createServiceHistoryDateFilter('2001'),
          ...period,
        },
        {
          label: 'Purchase Type',
          name: 'filter by type of order menu',
          options: orderHistoryFilters,
          ...kind,
        },
      ];
  return <ListFilters filters={filters} />;
}
