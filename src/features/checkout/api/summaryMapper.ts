/*
 * Turns the back end's order details into the `CheckoutSummary` of the checkout.
 * `mapCheckoutSummary` finds the pickup order and the online order, either of which may be
 * missing, and maps each to groups, one for each shipment. Gift cards and the loyalty card are
 * picked from the payment accounts before the totals, because the totals use their applied
 * amounts. Addresses go through one mapper that replaces missing fields with empty strings.
 */
import { roundToCents } from '@/core/formatters';
import { findOrder } from '@/features/cart/api/discountMappers';
import { getBatteryFee } from '@/features/cart/api/getBatteryFee';
import type { LineReply, OrderDetailsReply, OrderReply, ShipmentReply } from '@/features/cart/api/wire';
import {
  FulfillmentMethod,
  ONLINE_ORDER,
  ShippingMethod,
  STORE_ORDER,
} from '@/features/fulfillment/state/fulfillmentRecords';
import { contactFields, locationFields, type CheckoutAddress } from '../state/addresses';
import {
  type BopusGroup,
  type CheckoutItem,
  type CheckoutSummary,
  type OrderTotals,
  type PaymentAccount,
  ShipmentMethod,
  type SthGroup,
} from '../state/checkoutRecords';

export const isNDD = (shipmentMethod?: string) => shipmentMethod === ShipmentMethod.NDD;

/**
 * Rounds once, after adding, so 0.1 + 0.2 gives 0.3 and not 0.30000000000000004. An empty list
 * gives 0.
 */
const sum = (amounts: readonly number[]) =>
  roundToCents(amounts.reduce((total, amount) => total + amount, 0));

/** `price` is for the whole line, not for one piece. */
export const mapCheckoutItem = ({
  itemQuantity,
  productInfo: product,
  lineItemPriceInfo: price,
}: LineReply): CheckoutItem => {
  // Has to be a number, because quantities are added up later: with strings, "1" and "2" would
  // become "12".
  const quantity = Number(itemQuantity);
  // Only a discounted price is multiplied, for example 8.99 for 3 pieces becomes 26.97.
  // `retailPrice` is used as it is, so it must already cover the whole line.
  return {
    imageUrl: product.imageUrl ?? '',
    partNumber: product.partNumber,
    price: price.discounted ? roundToCents(price.unitPrice * quantity) : price.retailPrice,
    productName: product.skuDisplayName,
    prop65: product.prop65,
    quantity,
    skuNumber: product.skuId,
  };
};

const mapItems = ({ lineItemList }: ShipmentReply) => {
  const items = lineItemList.map(mapCheckoutItem);
  // Counts pieces, not lines: two lines with quantities 2 and 3 give 5.
  return { items, totalQuantity: items.reduce((total, { quantity }) => total + quantity, 0) };
};

/** Fields may be missing, such as the last name in a wallet's address. */
const mapAddress = (address?: Partial<CheckoutAddress> | null) =>
  Object.fromEntries(
    [...locationFields, ...contactFields].map((name) => [name, address?.[name] ?? '']),
  ) as CheckoutAddress;

function mapPickup({ orderId, shippingAddress, shipmentInfoList }: OrderReply) {
  // Leaves the phone number out of the pickup address. If the reply has no address, the other
  // fields are empty strings and the groups are still mapped, unlike for a delivery.
  const { phoneNumber: _, ...pickUpAddress } = mapAddress(shippingAddress);
  const groups = shipmentInfoList.map((shipment): BopusGroup => ({
    ...mapItems(shipment),
    orderId,
    shipmentId: shipment.shipmentId,
    shipmentType: shipment.shipmentType,
    shipmentMethod: shipment.shipmentMethod,
    shippingDate: shipment.estimatedDeliveryDate,
  }));
  return { groups, pickUpAddress };
}

function mapDelivery({ orderId, shippingAddress, shipmentInfoList }: OrderReply) {
  // Without an address there is no delivery part. `hasDelivery` can still be true then, since it
  // depends on the order's lines.
  if (!shippingAddress) return undefined;
  const sthGroupsCount: Record<string, number> = {};
  const groups = shipmentInfoList.map((shipment): SthGroup => {
    const method = shipment.shipmentMethod ?? '';
    // Numbers the groups separately for each shipping method. Shipments with the methods A, B, A
    // get the numbers 1, 1, 2, and the final counts are 2 for A and 1 for B. Shipments without a
    // method are counted together under the empty string.
    sthGroupsCount[method] = (sthGroupsCount[method] ?? 0) + 1;
    return {
      ...mapItems(shipment),
      sthGroupNumber: sthGroupsCount[method],
      orderId,
      shipmentId: shipment.shipmentId,
      shipmentType: shipment.shipmentType,
      shippingMethodId: shipment.shippingMethodId ?? '',
      shippingOptions: {
        shippingMethod: method,
        shippingMethodETA: shipment.estimatedDeliveryDate,
        shippingMethodName: isNDD(method) ? `${method} Delivery` : `Shipping ${method}`,
      },
      shippingPrice: shipment.shipmentPriceInfo?.shippingPrice ?? 0,
    };
  });
  return {
    groups,
    sthGroupsCount,
    shippingAddress: { ...mapAddress(shippingAddress), isMilitaryAddress: shippingAddress.militaryAddress },
  };
}

/**
 * A missing order gives an empty list, so callers can count and filter without a check.
 */
const getLines = (order?: OrderReply) =>
  order?.shipmentInfoList.flatMap(({ lineItemList }) => lineItemList) ?? [];

/**
 * `total` is the back end's own figure. It isn't calculated from the other amounts, so the two
 * discounts must not be subtracted from it again.
 */
const mapTotals = (
  { grandOrderPriceInfo: price, totalPriceAfterGiftLoyaltyPayments }: OrderDetailsReply,
  giftCards: readonly PaymentAccount[],
  loyaltyCard?: PaymentAccount,
): OrderTotals => ({
  subTotal: price.subTotal,
  savings: price.savingsPrice,
  promotions: price.promotionsPrice,
  corePrice: price.corePrice,
  shipping: price.shippingPrice,
  tax: price.taxPrice,
  stateBatteryTax: getBatteryFee(price),
  giftCardDiscount: sum(giftCards.map(({ appliedAmount }) => appliedAmount)),
  rewardsDiscount: loyaltyCard?.appliedAmount ?? 0,
  total: totalPriceAfterGiftLoyaltyPayments,
});

/** Undefined if the cart is empty. */
export function mapCheckoutSummary(reply: OrderDetailsReply): CheckoutSummary | undefined {
  // The billing address is taken from this first order, whether it is for pickup or delivery.
  const [first] = reply.orders ?? [];
  if (!first) return undefined;
  const pickup = findOrder(reply, STORE_ORDER);
  const online = findOrder(reply, ONLINE_ORDER);
  const sth = online && mapDelivery(online);

  const accounts = reply.grandPaymentAccountList ?? [];
  const loyaltyCard = accounts.find(({ paymentMethod }) => paymentMethod === 'LOYALTYCARD');
  // Only the last four characters of the account number are kept, so "XXXX1234" becomes "1234".
  // Gift cards and merchandise cards are treated alike from here on.
  const giftCards = accounts
    .filter(({ paymentMethod }) => paymentMethod === 'GIFTCARD' || paymentMethod === 'MERCHCARD')
    .map((card) => ({ ...card, maskedAccountNumber: card.maskedAccountNumber.slice(-4) }));

  // `nddEligibleCount` adds up pieces, while `skusWithSDDSelected` has one entry for each line and
  // stays empty without a delivery part.
  return {
    giftCards,
    loyaltyCard,
    bopus: pickup && mapPickup(pickup),
    billing: mapAddress(first.billingAddress),
    summary: {
      ...mapTotals(reply, giftCards, loyaltyCard),
      nddEligibleCount: getLines(online)
        .filter(({ eligibleForNextDay }) => eligibleForNextDay)
        .reduce((total, { itemQuantity }) => total + Number(itemQuantity), 0),
    },
    hasDelivery: getLines(online).length > 0,
    sth,
    skusWithSDDSelected: sth
      ? getLines(online)
          .filter(({ selectedFulfillmentType }) => selectedFulfillmentType === FulfillmentMethod.SAMEDAY)
          .map(({ productInfo }) => productInfo.skuId)
      : [],
    isSDD: !!sth?.groups.some(({ shippingMethodId }) => shippingMethodId === ShippingMethod.SAMEDAY),
  };
}

/** The back end requires a phone number, so a missing one becomes zeros. */
export const mapShippingToCheckoutAddress = (
  address: Omit<CheckoutAddress, 'phoneNumber'> & { phoneNumber?: string },
): CheckoutAddress => ({
  ...mapAddress(address),
  phoneNumber: address.phoneNumber || '0000000000',
});
