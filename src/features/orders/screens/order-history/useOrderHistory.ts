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
  /** A status in the newer history, a kind of purchase in the older one. */
  kind: string;
}

interface History {
  orders: OrderDetails[];
  years: string[];
  /** What was asked for. */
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
  // The year on show can be selectedFilter, even if nothing was bought in it.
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
 * The newest year with orders. In January that is mostly the year before; late on New Year's Eve, what is ordered may
 * already have the next one's date.
 */
async function loadLatest(isV3: boolean): Promise<History> {
  const filter = getDefaultFilter(isV3);
  const history = await loadHistory(isV3, filter);
  const period = history.years.find((year) => year !== filter.period || history.orders.length > 0);
  return period && period !== filter.period ? loadHistory(isV3, { ...filter, period }) : history;
}

/** The customer's orders as far as they were asked for. */
export function useOrderHistory(onFailure: () => void) {
  const [isV3] = useState(useAppSelector(getOrderHistoryV3nabled) ?? false);
  /** Until the customer has selectedFilter, it is the newest year with orders, which the next order may change. */
  const [selectedFilter, setChosen] = useState<HistoryFilter>();
  const [history, setHistory] = useState<History>();
  const [runOne, isRefreshing] = useOneAtATime();
  const [startRun] = useState(latestOnly);
  const filter = selectedFilter ?? history?.filter ?? getDefaultFilter(isV3);

  function load(): Promise<void> {
    const isLatest = startRun();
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
  // Nobody waits for it any more.
  useEffect(() => () => void startRun(), [startRun]);

  return {
    isV3,
    filter,
    changeFilter: (change: Partial<HistoryFilter>) => setChosen({ ...filter, ...change }),
    orders: history?.orders ?? [],
    years: history?.years ?? [filter.period],
    isBusy: history?.filter !== filter,
    isRefreshing,
    refresh: () => void runOne(() => load().catch(onFailure)),
    /** For an order that has changed: what is shown stays when this fails. */
    updateDetails: () => load().catch(() => {}),
  };
}
