import type { Query } from '@tanstack/react-query';
import { useIsOnTop } from '@/components/kv-mobile-components/bottom-sheet/useIsOnTop';

/**
 * For `enabled` of a query: what has its answer is asked for anew only where the customer sees it. Else all pages that lie
 * open would ask whenever the app comes back, and count as viewed.
 */
export function useAskInSight(isEnabled: boolean) {
  const isOnTop = useIsOnTop();
  return ({ state }: Pick<Query, 'state'>) => isEnabled && (isOnTop || state.data === undefined);
}
