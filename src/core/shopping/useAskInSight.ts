import { useIsOnTop } from '@/components/kv-mobile-components/bottom-sheet/useIsOnTop';

/**
 * For `enabled` of a query: it is asked only where the customer sees the answer. Else all pages that lie open would ask
 * whenever the app comes back or another vehicle or store is chosen: they would count as viewed, and on a slow network keep
 * back the page on top.
 */
export const useAskInSight = (isEnabled: boolean): boolean => useIsOnTop() && isEnabled;
