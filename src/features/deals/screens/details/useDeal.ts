import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { loadDeal } from '../../api/loadDeal';
import type { DealRoutes } from '../../state/dealRoutes';

/** A deal with the chosen parts. It loads again with each swap; when that fails, what was there before stays. */
export function useDeal(request: DealRoutes['DealDetailsScreen']) {
  const query = useQuery({
    queryKey: ['deal', request],
    queryFn: () =>
      loadDeal(request).catch((error: unknown) => {
        notifyAboutError(error);
        throw error;
      }),
    gcTime: 0,
    retry: false,
  });
  const [deal, setDeal] = useState(query.data);
  if (query.data && query.data !== deal) setDeal(query.data);
  return { deal, query };
}
