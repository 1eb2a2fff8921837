import { useEffect, useState } from 'react';
import { useIsCustomerLoading } from '@/core/session/useIsCustomerLoading';
import { useAppSelector } from '@/core/store/hooks';
import { isGarageSettled } from '@/features/garage/state/vehiclesSlice';

/** After this time the screens load without a vehicle or a store, as a service may hang. */
const TIMEOUT_MS = 8000;

/** True while the app starts and the vehicle or the store isn't known yet. The garage is read after the store. */
export function useIsShoppingLoading(): boolean {
  const isStarting = useIsCustomerLoading();
  const isAnswered = useAppSelector(isGarageSettled);
  const isLoading = isStarting && !isAnswered;
  const [hasTimedOut, setHasTimedOut] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setHasTimedOut(true), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isLoading]);
  return isLoading && !hasTimedOut;
}
