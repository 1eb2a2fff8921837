import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { getPayPalEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { getPaymentOptions } from '../api/checkoutApi';

/** Whether the cart may offer PayPal: the app can, and the shop takes it. Undefined until the shop has said so. */
export function usePayPalEnabled(): boolean | undefined {
  const isEnabled = useAppSelector(getPayPalEnabled) ?? false;
  const { data } = useFetch({ queryFn: getPaymentOptions, enabled: isEnabled });
  return isEnabled && data?.isPaypalEnabled;
}
