import { useEffect, useEffectEvent, useState } from 'react';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getOrderHistoryV3nabled } from '@/core/configuration/globalConfig';
import { toDateRange } from '@/core/dateFilters';
import { getToday } from '@/core/days';
import { withTimeout } from '@/core/withTimeout';
import { latestOnly } from '@/core/latestOnly';
import { useAppSelector } from '@/core/store/hooks';
import { getUserOrders, getUserOrdersV3 } from '../../api/ordersApi';
import { filterOrderStatus } from '../../state/orderFilters';
import type { OrderDetails, OrderStatus } from '../../state/orderRecords';

export interface HistoryFilter {
  /** A year in the newer history, the value of a date filter in the older one. */
  period: string;
  /** A status in the newer history, a purchase type in the older one. */
  kind: string;
}

interface History {
  orders: OrderDetails[];
  years: string[];
  /** The filter for which the orders were loaded. */
  filter: HistoryFilter;
}

async function loadHistory(isV3: boolean, filter: HistoryFilter): Promise<History> {
  const { period, kind } = filter;
  if (!isV3) {
    const { orders } = await getUserOrders({ ...toDateRange(period), ...(kind && { order_type: kind }) });
    return { orders, years: [], filter };
  }
  const orderStatus = kind as OrderStatus;
  const { orders, profileOrderYearsList: years } = await getUserOrdersV3({
    orderStatus,
    ...toDateRange(`year-${period}`),
  });
  // The selected year is always in the list, even if it has no orders.
  const all = new Set([...years, period]);
  return {
    orders: filterOrderStatus(orders, orderStatus),
    years: [...all].sort((one, other) => Number(other) - Number(one)),
    filter,
  };
}

const getDefaultFilter = (isV3: boolean): HistoryFilter => ({
  period: isV3 ? getToday().slice(0, 4) : 'days-90',
  kind: '',
});

/**
 * Loads the newest year with orders. In January, that is often the previous year. Late on New Year's Eve, new orders
 * may already have a date in the next year.
 */
async function loadLatest(isV3: boolean): Promise<History> {
  const filter = getDefaultFilter(isV3);
  const history = await loadHistory(isV3, filter);
  const period = history.years.find((year) => year !== filter.period || history.orders.length > 0);
  return period && period !== filter.period ? loadHistory(isV3, { ...filter, period }) : history;
}

/** The customer's orders for the selected filter. */
export function useOrderHistory(onFailure: () => void) {
  const [isV3] = useState(useAppSelector(getOrderHistoryV3nabled) ?? false);
  /**
   * Undefined until the customer selects a filter. Until then, the newest year with orders is shown, and a new order
   * may change it.
   */
  const [selectedFilter, setSelectedFilter] = useState<HistoryFilter>();
  const [history, setHistory] = useState<History>();
  const [runOne, isRefreshing] = useOneAtATime();
  const [dropPrevious] = useState(latestOnly);
  const filter = selectedFilter ?? history?.filter ?? getDefaultFilter(isV3);

  function load(): Promise<void> {
    const isLatest = dropPrevious();
    return withTimeout(selectedFilter ? loadHistory(isV3, selectedFilter) : loadLatest(isV3)).then(
      (loaded) => {
        if (isLatest()) setHistory(loaded);
      },
      (error: unknown) => {
        if (isLatest()) throw error;
      },
    );
  }
  const loadSelected = useEffectEvent(() => void load().catch(onFailure));
  useEffect(() => loadSelected(), [selectedFilter]);
  // Drops the result of a request in flight when the screen closes.
  useEffect(() => () => void dropPrevious(), [dropPrevious]);

  return {
    isV3,
    filter,
    changeFilter: (change: Partial<HistoryFilter>) => setSelectedFilter({ ...filter, ...change }),
    orders: history?.orders ?? [],
    years: history?.years ?? [filter.period],
    isBusy: history?.filter !== filter,
    isRefreshing,
    refresh: () => void runOne(() => load().catch(onFailure)),
    /** For an order that has changed. If loading fails, the list stays as it is. */
    updateDetails: () => load().catch(() => {}),
  };
}
