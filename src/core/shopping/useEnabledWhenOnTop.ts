import { useIsOnTop } from '@/components/kv-mobile-components/bottom-sheet/useIsOnTop';

/**
 * For the `enabled` option of a query, so that only the visible page sends it. Without this, all open pages would load
 * again when the app comes back or the vehicle changes. That slows the visible page down, and analytics would count the
 * others as viewed.
 */
export const useEnabledWhenOnTop = (isEnabled: boolean): boolean => useIsOnTop() && isEnabled;
