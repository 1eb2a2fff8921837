import { useEffect, useEffectEvent, useState } from 'react';
import { getGooglePayComplexOrdersEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { getShippingOptions } from '../../api/checkoutApi';
import type { CheckoutSummary, ShippingOptions } from '../../state/checkoutRecords';

const ONE_SHIPMENT_ONLY =
  'Multiple shipping groups not allowed for Google Pay. Please update your order, change your shipping address, or use a different payment method.';

/** The shipping options of the open order. */
export function useShippingOptions(checkout: CheckoutSummary | undefined, isExpressGooglePay: boolean) {
  const areComplexOrdersAllowed = useAppSelector(getGooglePayComplexOrdersEnabled);
  const [shippingOptions, setShippingOptions] = useState<ShippingOptions>();
  const [refusal, setRefusal] = useState('');
  const isSplit = isExpressGooglePay && !areComplexOrdersAllowed && shippingOptions?.oneShipment === false;

  function applyShippingOptions(options?: ShippingOptions, errorMessage = '') {
    setShippingOptions(options);
    setRefusal(errorMessage);
  }

  const readShippingOptions = (isWanted = () => true) =>
    getShippingOptions().then(({ shippingOptions: options, errorMessage, isUnanswered }) => {
      if (isWanted() && !isUnanswered) applyShippingOptions(options, errorMessage);
    });

  // Another phone may have changed the shipments. The options of the new ones are loaded then.
  const isOptionMissing =
    !!shippingOptions &&
    !!checkout?.sth?.groups.some(({ shipmentId }) => !shippingOptions.shippingGroupMap[shipmentId]);
  const readMissing = useEffectEvent(readShippingOptions);
  useEffect(() => {
    if (!isOptionMissing) return undefined;
    let isWanted = true;
    void readMissing(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [isOptionMissing]);

  return {
    shippingOptions,
    /** Why the order can't be shipped as it is. */
    shippingError: isSplit ? ONE_SHIPMENT_ONLY : refusal,
    applyShippingOptions,
    readShippingOptions,
  };
}
