import { useEffect, useState } from 'react';
import { useIsCustomerLoading } from '@/core/session/useIsCustomerLoading';
import { useAppSelector } from '@/core/store/hooks';
import { isGarageAnswered } from '@/features/garage/state/vehiclesSlice';

/** A service that hangs must not keep a customer from the part, nor from the store that they choose meanwhile. */
const LONGEST_WAIT_MS = 8000;

/** At the start of the app, vehicle and store are yet to come: the store first, as the garage is read after it. */
export function useIsShoppingUnknown(): boolean {
  const isStarting = useIsCustomerLoading();
  const isAnswered = useAppSelector(isGarageAnswered);
  const isAwaited = isStarting && !isAnswered;
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setIsLate(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isAwaited]);
  return isAwaited && !isLate;
}
