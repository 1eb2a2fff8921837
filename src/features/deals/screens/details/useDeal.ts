import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { loadDeal } from '../../api/loadDeal';
import type { DealRoutes } from '../../state/dealRoutes';

/** Loads a deal with its selected parts, and again after each swap. If that fails, the last version stays. */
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
