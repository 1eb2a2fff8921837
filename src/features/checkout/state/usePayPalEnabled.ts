import { useEffect, useState } from 'react';
import { getPayPalEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { getPaymentOptions } from '../api';

/** Whether the cart may offer PayPal: the app can, and the shop takes it. Undefined until the shop has said so. */
export function usePayPalEnabled(): boolean | undefined {
  const isEnabled = useAppSelector(getPayPalEnabled) ?? false;
  const [isTaken, setIsTaken] = useState<boolean>();
  useEffect(() => {
    if (isEnabled) void getPaymentOptions().then(({ isPaypalEnabled }) => setIsTaken(isPaypalEnabled));
  }, [isEnabled]);
  return isEnabled && isTaken;
}
