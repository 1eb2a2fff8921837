import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { latestOnly } from '@/core/latestOnly';
import { createServiceHistoryDateFilter } from '@/core/dateFilters';
import { dayjs } from '@/core/dayjs';
import { filterServices, getFirstServiceYear } from '../../state/filterServices';
import { serviceHistoryActionFilters } from '../../state/serviceActions';
import type { ServiceHistoryItem } from '../../state/serviceRecords';
import { emptyServiceList, readServices, type ServiceList } from './readServices';

/** For a year, the back end expects the number alone. For other periods it expects the label. */
const toDateRange = ({ label, value }: { label: string; value: string }) =>
  value.startsWith('year-') ? value.slice('year-'.length) : label;

/** Loads the services of a vehicle page by page. The list is loaded again at each visit of the screen. */
export function useServiceHistory(vehicleId: string, vehicleYear: string) {
  const [dateIndex, setDateIndex] = useState(0);
  const [actionIndex, setActionIndex] = useState(0);
  const [loaded, setLoaded] = useState(emptyServiceList);
  const [loading, setLoading] = useState<'list' | 'page' | null>('list');
  const [dropPrevious] = useState(latestOnly);
  const isLoading = useRef(false);

  const thisYear = dayjs().format('YYYY');
  const dateFilters = createServiceHistoryDateFilter(getFirstServiceYear(vehicleYear), [
    { label: 'Last 90 Days', value: 'days-90' },
    { label: 'This year', value: `year-${thisYear}` },
  ]);
  const { value: period } = dateFilters[dateIndex]!;
  const dateRange = toDateRange(dateFilters[dateIndex]!);
  const action = serviceHistoryActionFilters[actionIndex]!.value;

  const load = useCallback(
    async (from: ServiceList) => {
      const isLatest = dropPrevious();
      isLoading.current = true;
      setLoading(from.nextPage > 1 ? 'page' : 'list');
      const hasMatch = (services: ServiceHistoryItem[]) =>
        filterServices(services, action, period).length > 0;
      const next = await readServices(from, { vehicleId, dateRange, hasMatch, isLatest });
      if (!next) return;
      isLoading.current = false;
      setLoaded(next);
      setLoading(null);
    },
    [vehicleId, dateRange, action, period, dropPrevious],
  );

  useFocusEffect(
    useCallback(() => {
      void load(emptyServiceList);
      // Drops an answer that is still in flight. The next visit loads again.
      return () => void dropPrevious();
    }, [load, dropPrevious]),
  );

  /** Resets the filters that would hide a new service, so that it doesn't seem lost. */
  function showService(service: ServiceHistoryItem) {
    const isIn = ({ value }: { value: string }) => filterServices([service], '', value).length > 0;
    if (service.action !== action) setActionIndex(0);
    if (!isIn(dateFilters[dateIndex]!)) setDateIndex(Math.max(0, dateFilters.findIndex(isIn)));
  }

  return {
    services: filterServices(loaded.services, action, period),
    hasFailed: loaded.hasFailed,
    loading,
    showService,
    retry: () => void load(loaded),
    loadMore: () => {
      if (!isLoading.current && !loaded.isComplete && !loaded.hasFailed) void load(loaded);
    },
    filters: {
      dateFilters,
      dateIndex,
      serviceTypeIndex: actionIndex,
      onDateSelect: setDateIndex,
      onFilterSelect: setActionIndex,
    },
  };
}
