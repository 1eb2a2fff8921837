import { useEffect, useState } from 'react';
import { getPayPalEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { getPaymentOptions } from '@/features/checkout/api';

/** Whether the cart may offer PayPal: the app can, and the shop takes it. */
export function usePayPalEnabled(): boolean {
  const isEnabled = useAppSelector(getPayPalEnabled) ?? false;
  const [isTaken, setIsTaken] = useState(false);
  useEffect(() => {
    if (isEnabled) void getPaymentOptions().then(({ isPaypalEnabled }) => setIsTaken(isPaypalEnabled));
  }, [isEnabled]);
  return isEnabled && isTaken;
}
