import { useEffect } from 'react';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';

/** Shows a message as long as the network is lost. */
export function useNetworkSnackbar(isLost: boolean): void {
  const { showSnackbar, hideSnackbar } = useOrvexSnackbar();
  useEffect(() => {
    if (!isLost) return;
    const id = showSnackbar({ text: 'Network Error', timeout: 0 });
    return () => {
      if (id !== undefined) hideSnackbar(id);
    };
  }, [isLost, showSnackbar, hideSnackbar]);
}
