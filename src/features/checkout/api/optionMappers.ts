import { ShippingMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import type { PaymentOptions, ShippingMethodOption, ShippingOptions } from '../state/checkoutRecords';
import type { PaymentOptionReply, ShippingMethodReply, ShippingOptionsReply } from './wire';

export const mapShippingOption = (method: ShippingMethodReply): ShippingMethodOption => ({
  amount: method.amount,
  amountAfterDiscount: method.amountAfterDiscount,
  discounted: method.discounted,
  selected: method.selected,
  estimatedDeliveryDate: method.estimatedDeliveryDate,
  description: method.shippingMethod,
  eta: method.shippingMethodETA,
  id: method.shippingMethodId,
  name: method.shippingMethodName,
});

export function mapShippingOptionsResponse(reply: ShippingOptionsReply): ShippingOptions {
  const orderShipmentOptions = reply.orderSipmentOptionList.map((entry) => ({
    availableShippingMethods: entry.availableShippingMethods.map(mapShippingOption),
    orderId: entry.orderId,
    selectedShippingMethodId: entry.selectedShippingMethodId,
    shippingGroupId: entry.shippingGroupId,
  }));
  const sameDay = orderShipmentOptions
    .flatMap(({ availableShippingMethods }) => availableShippingMethods)
    .filter(({ id }) => id === ShippingMethod.SAMEDAY);
  return {
    orderShipmentOptions,
    oneShipment: reply.oneShipment,
    shippingGroupMap: Object.fromEntries(
      orderShipmentOptions.map((entry) => [
        entry.shippingGroupId,
        {
          ...entry,
          sddAvailable: entry.availableShippingMethods.some(({ id }) => id === ShippingMethod.SAMEDAY),
        },
      ]),
    ),
    sddAvailableForOrder: sameDay.length > 0,
    sddSelected: sameDay.some(({ selected }) => selected),
  };
}

const notCards = ['GIFTCARD', 'PAYPAL', 'MERCHCARD', 'LOYALTYCARD'];

export function mapGetPaymentOptions(options: readonly PaymentOptionReply[]): PaymentOptions {
  const find = (method: string) => options.find(({ paymentMethod }) => paymentMethod === method);
  return {
    isRewardsEnabled: !!find('LOYALTYCARD'),
    isPaypalEnabled: (find('PAYPAL')?.numberOfCardsAllowed ?? 0) > 0,
    isGiftCardEnabled: !!find('GIFTCARD'),
    giftCardsCount: find('GIFTCARD')?.numberOfCardsAllowed ?? 0,
    isMerchantCardEnabled: !!find('MERCHCARD'),
    merchCardsCount: find('MERCHCARD')?.numberOfCardsAllowed ?? 0,
    availableCards: options
      .map(({ paymentMethod }) => paymentMethod)
      .filter((method) => !notCards.includes(method)),
  };
}
