/*
 * Turns the back end's checkout replies into the records that the app works with. The largest part
 * builds the summary: it picks the pickup order and the online order out of the reply, maps their
 * shipments and lines, and adds the totals and payment accounts. The other mappers handle shipping
 * options, payment methods and additional parts. They keep no state between calls, and missing
 * optional values mostly become empty strings, zeros or empty lists here, so that screens needn't
 * check for them.
 */
import { getPriceInfo } from '@/analytics/personalisation/getPriceInfo';
import { roundToCents } from '@/core/formatters';
import { getBatteryFee } from '@/features/cart/api/getBatteryFee';
import {
  type BopusGroup,
  type CartAddOnItem,
  type CheckoutAddress,
  type CheckoutItem,
  type CheckoutSummary,
  type OrderTotals,
  type PaymentAccount,
  type PaymentOptions,
  type ShippingMethodOption,
  type ShippingOptions,
  ShipmentMethod,
  type SthGroup,
} from '@/features/checkout/state/checkoutRecords';
import { prepareFulfillmentOptions } from '@/features/fulfillment/state/fulfillmentOptions';
import {
  FulfillmentMethod,
  ONLINE_ORDER,
  ShippingMethod,
  STORE_ORDER,
} from '@/features/fulfillment/state/fulfillmentRecords';
import type { ProductRatingSummary } from '@/features/product-details/reviews/api/reviewRecords';
import type {
  CheckoutLineReply,
  CheckoutOrderReply,
  CheckoutReply,
  PaymentOptionReply,
  ShipmentReply,
  ShippingMethodReply,
  ShippingOptionsReply,
  SkuAvailabilityReply,
  SkuPriceReply,
} from './wire';

export const isNDD = (shipmentMethod?: string) => shipmentMethod === ShipmentMethod.NDD;

/**
 * Rounds once, after adding, which removes floating-point remains: 0.1 and 0.2 give 0.3 and not
 * 0.30000000000000004. An empty list gives 0.
 */
const sum = (amounts: readonly number[]) =>
  roundToCents(amounts.reduce((total, amount) => total + amount, 0));

/** The price is the line's, as in the cart. */
export const mapCheckoutItem = ({
  itemQuantity,
  productInfo: product,
  lineItemPriceInfo: price,
}: CheckoutLineReply): CheckoutItem => {
  const quantity = Number(itemQuantity);
  // A discounted line is priced from its unit price: 4.99 for each of 3 pieces gives 14.97.
  // Otherwise retailPrice is taken as it is, without multiplying by the quantity.
  return {
    imageUrl: product.imageUrl ?? '',
    partNumber: product.partNumber,
    price:
      price.discounted && price.unitPrice !== undefined
        ? roundToCents(price.unitPrice * quantity)
        : price.retailPrice,
    productName: product.skuDisplayName,
    prop65: product.prop65,
    quantity,
    skuNumber: product.skuId,
  };
};

/**
 * Counts pieces and not lines, so two lines with quantities 2 and 3 give a totalQuantity of 5.
 */
const mapItems = ({ lineItemList }: ShipmentReply) => {
  const items = lineItemList.map(mapCheckoutItem);
  return { items, totalQuantity: items.reduce((total, { quantity }) => total + quantity, 0) };
};

/**
 * Copies field by field, so whatever else the reply's address holds stays out of the records. An
 * additional field must be listed here, or added by the caller as mapDelivery does with
 * isMilitaryAddress.
 */
const mapAddress = (address: CheckoutAddress): CheckoutAddress => ({
  address1: address.address1,
  address2: address.address2,
  phoneNumber: address.phoneNumber,
  city: address.city,
  email: address.email,
  firstName: address.firstName,
  lastName: address.lastName,
  postalCode: address.postalCode,
  state: address.state,
});

function mapPickup({ orderId, shippingAddress, shipmentInfoList }: CheckoutOrderReply) {
  // The phone number is left out of the pickup address. A pickup order must come with an address,
  // whereas mapDelivery accepts an order without one.
  const { phoneNumber: _, ...pickUpAddress } = mapAddress(shippingAddress!);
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

function mapDelivery({ orderId, shippingAddress, shipmentInfoList }: CheckoutOrderReply) {
  // Until a shipping address is set there is no delivery section. The summary then has no same-day
  // selection either, although the order's lines still count towards nddEligibleCount.
  if (!shippingAddress) return undefined;
  const sthGroupsCount: Record<string, number> = {};
  const groups = shipmentInfoList.map((shipment): SthGroup => {
    const method = shipment.shipmentMethod ?? '';
    // Numbers the shipments within each method. Three shipments with methods A, B and A get the
    // numbers 1, 1 and 2, and the counts end as 2 for A and 1 for B. Shipments without a method
    // are counted together under an empty name.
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
      shippingPrice: Number(shipment.shipmentPriceInfo?.shippingPrice ?? 0),
    };
  });
  // The counts are complete only after the groups have been mapped, because the mapping fills them
  // as it goes.
  return {
    groups,
    sthGroupsCount,
    shippingAddress: { ...mapAddress(shippingAddress), isMilitaryAddress: shippingAddress.militaryAddress },
  };
}

/**
 * Joins the lines of all shipments. Without an order the list is empty, so counts based on it are
 * 0.
 */
const getLines = (order?: CheckoutOrderReply) =>
  order?.shipmentInfoList.flatMap(({ lineItemList }) => lineItemList) ?? [];

/**
 * The total is the back end's own figure after gift cards and rewards, so the discounts listed
 * here must not be subtracted from it again.
 */
const mapTotals = (
  { grandOrderPriceInfo: price, totalPriceAfterGiftLoyaltyPayments }: CheckoutReply,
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

/** Nothing when there is nothing to check out. */
export function mapCheckoutSummary(reply: CheckoutReply): CheckoutSummary | undefined {
  // The first order also supplies the billing address for the whole summary.
  const [first] = reply.orders ?? [];
  if (!reply.orders || !first) return undefined;
  const pickup = reply.orders.find(({ orderType }) => orderType === STORE_ORDER);
  const online = reply.orders.find(({ orderType }) => orderType === ONLINE_ORDER);
  const sth = online && mapDelivery(online);

  const accounts = reply.grandPaymentAccountList ?? [];
  const loyaltyCard = accounts.find(({ paymentMethod }) => paymentMethod === 'LOYALTYCARD');
  // Merchandise cards are listed, and counted in giftCardDiscount, together with gift cards. Just
  // the last four characters of the number are kept, so a masked number ending in 0015 becomes
  // 0015.
  const giftCards = accounts
    .filter(({ paymentMethod }) => paymentMethod === 'GIFTCARD' || paymentMethod === 'MERCHCARD')
    .map((card) => ({ ...card, maskedAccountNumber: card.maskedAccountNumber.slice(-4) }));

  // Same-day delivery is read from two places: skusWithSDDSelected follows the choice on each
  // line, while isSDD follows the method of the shipments. One same-day shipment is enough for
  // isSDD.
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
    sth,
    skusWithSDDSelected: sth
      ? getLines(online)
          .filter(({ selectedFulfillmentType }) => selectedFulfillmentType === FulfillmentMethod.SAMEDAY)
          .map(({ productInfo }) => productInfo.skuId)
      : [],
    isSDD: !!sth?.groups.some(({ shippingMethodId }) => shippingMethodId === ShippingMethod.SAMEDAY),
  };
}

/**
 * The names shift here: the reply's shippingMethod becomes the description, and its
 * shippingMethodName becomes the name.
 */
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
  // The spelling orderSipmentOptionList belongs to the reply, so correcting it here alone would
  // break the reading of it.
  const orderShipmentOptions = reply.orderSipmentOptionList.map((entry) => ({
    availableShippingMethods: entry.availableShippingMethods.map(mapShippingOption),
    orderId: entry.orderId,
    selectedShippingMethodId: entry.selectedShippingMethodId,
    shippingGroupId: entry.shippingGroupId,
  }));
  // Gathers the same-day methods of all shipments. The order counts as having same-day delivery
  // available, or selected, as soon as one shipment does. The flag sddAvailable in the map below
  // is for a single shipment.
  const sameDay = orderShipmentOptions
    .flatMap(({ availableShippingMethods }) => availableShippingMethods)
    .filter(({ id }) => id === ShippingMethod.SAMEDAY);
  // The map holds the same shipments as the list, keyed by id, so that a choice can be checked
  // against its shipment without a search.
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

/**
 * Whatever isn't in this list is offered as a card brand. A further payment method that isn't a
 * card must be added here, or it would appear in availableCards.
 */
const notCards = ['GIFTCARD', 'PAYPAL', 'MERCHCARD', 'LOYALTYCARD'];

export function mapGetPaymentOptions(options: readonly PaymentOptionReply[]): PaymentOptions {
  const find = (method: string) => options.find(({ paymentMethod }) => paymentMethod === method);
  // PayPal needs an allowed count above 0, whereas the other methods are enabled by being in the
  // list at all. An empty list therefore switches everything off, which is what getPaymentOptions
  // starts from after a failure.
  return {
    isRewardsEnabled: !!find('LOYALTYCARD'),
    isPaypalEnabled: Number(find('PAYPAL')?.numberOfCardsAllowed ?? 0) > 0,
    isGiftCardEnabled: !!find('GIFTCARD'),
    giftCardsCount: find('GIFTCARD')?.numberOfCardsAllowed ?? 0,
    isMerchantCardEnabled: !!find('MERCHCARD'),
    merchCardsCount: find('MERCHCARD')?.numberOfCardsAllowed ?? 0,
    availableCards: options
      .map(({ paymentMethod }) => paymentMethod)
      .filter((method) => !notCards.includes(method)),
  };
}

/** One for each price. A part whose stock isn't known can't be offered. */
export function mapAdditionalListResponse(
  availabilities: readonly SkuAvailabilityReply[],
  prices?: readonly SkuPriceReply[] | null,
  ratings?: Record<string, ProductRatingSummary> | null,
): CartAddOnItem[] {
  // The prices decide the order and number of the results. Without prices there are none, and
  // returning an empty list for a price drops it from the result.
  return (prices ?? []).flatMap((price) => {
    // Compares the ids as text, so that 123 and "123" match whichever way each reply writes them.
    const sku = availabilities.find(({ skuId }) => String(skuId) === String(price.availabilityInfoVO.skuId));
    if (!sku) return [];
    const { attributesInfoVO: product, availabilityInfoVO: quantities } = sku;
    // Ratings are optional: without one the part is still listed, with ratings undefined.
    const rating = ratings?.[String(sku.skuId)];
    // Quantities and product details come from the availability reply, but the price and the
    // fulfillment options come from the price reply.
    return {
      skuID: sku.skuId,
      productID: product.productId,
      productImage: product.productImage ?? '',
      productTitle: product.productTitle,
      productURL: product.productURL,
      productRepositoryID: product.productRepositoryId,
      originalPartTypeID: product.originalPartTypeId,
      brand: product.brandName,
      // What the cart will charge.
      productPrice: Number(getPriceInfo(price).currentPrice),
      availabilityInfoVO: quantities,
      mappedAvailabilityInfo: {
        [FulfillmentMethod.STOREORDER]: quantities.bopusQuantity,
        [FulfillmentMethod.NEXTDAY]: quantities.nddQuantity,
        [FulfillmentMethod.SAMEDAY]: quantities.sddQuantity,
        [FulfillmentMethod.ONLINEORDER]: quantities.sthQuantity,
      },
      fulfillmentOptions: prepareFulfillmentOptions(
        price.skuPricingAndAvailability.skuAvailabilityInfo.fulfillmentOptions,
      ),
      ratings: rating && { rating: rating.overallRating, numberOfReviews: rating.totalReviewCount },
    };
  });
}

/** An address as checkout sends it. The order needs a phone number. */
export const mapShippingToCheckoutAddress = (
  address: Omit<CheckoutAddress, 'phoneNumber'> & { phoneNumber?: string },
): CheckoutAddress => ({
  ...mapAddress({ phoneNumber: '', ...address }),
  phoneNumber: address.phoneNumber || '0000000000',
});
