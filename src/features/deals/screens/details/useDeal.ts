import { useEffect, useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { loadDeal } from '../../api/loadDeal';
import type { DealRoutes } from '../../state/dealRoutes';

type Request = DealRoutes['DealDetailsScreen'];

/** A deal with the chosen parts. It loads again with each swap; when that fails, what was there before stays. */
export function useDeal(request: Request) {
  const [deal, setDeal] = useState<Awaited<ReturnType<typeof loadDeal>>>();
  const [ended, setEnded] = useState<{ request: Request; hasFailed: boolean }>();
  const [tries, setTries] = useState(0);

  useEffect(() => {
    let isCurrent = true;
    const end = (hasFailed: boolean) => setEnded({ request, hasFailed });
    loadDeal(request).then(
      (loaded) => {
        if (!isCurrent) return;
        setDeal(loaded);
        end(false);
      },
      (error: unknown) => {
        if (!isCurrent) return;
        notifyAboutError(error);
        end(true);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [request, tries]);

  const tryAgain = () => {
    setEnded(undefined);
    setTries((count) => count + 1);
  };
  return { deal, isLoading: ended?.request !== request, hasFailed: !!ended?.hasFailed, tryAgain };
}
