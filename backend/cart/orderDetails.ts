/*
 * Turns the session's cart into a reply with up to two orders, one for the store and one for
 * online, with their shipments, lines, discounts and payments. The cart is priced once, and the
 * prices, discounts and totals shown come from that one result, so they agree with each other.
 * Shipments reach their order by order id, and lines get their price by line id. Gift cards and
 * rewards are set against the grand total, not against single orders.
 */
import type { Context } from 'hono';
import { deliveryDay } from '../catalogue/deliveryDay';
import { fitmentReplies } from '../catalogue/fitmentReplies';
import { productPictures } from '../catalogue/pictureAddresses';
import { warrantyText } from '../catalogue/warrantyText';
import { nameOf } from '../garage/vehicleInfo';
import { chosenStore } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { shoppingDataOf } from '../server/sessions';
import type { Origins } from '../server/origins';
import { pathTo } from '../world/catalogue/categories';
import { fitmentOf } from '../world/catalogue/fitment';
import { findProduct } from '../world/catalogue/products';
import { toTimestamp } from '../world/days';
import { deliveryTypes } from '../world/deliveryTypes';
import type { CartLine, ContactAddress, GarageVehicle, Store } from '../world/types';
import { findVehicle } from '../world/vehicles/vehicles';
import { checkoutOf } from './checkout';
import type { Discount } from './discounts';
import { payWithBalances } from './payments';
import { priceCart, type PricedCart } from './priceCart';
import { shippingMethods } from './shipments';

/** The app fails if an order has no address at all. */
const noAddress: ContactAddress = {
  firstName: '',
  lastName: '',
  phoneNumber: '',
  email: '',
  address1: '',
  address2: '',
  city: '',
  state: '',
  postalCode: '',
};

/**
 * The empty address is spread first, so that the store's values replace it while names and email
 * stay empty. The phone number keeps its digits only: '(402) 555-0100' becomes '4025550100'.
 */
const storeAddress = ({ address1, city, state, zip, phoneNumber }: Store): ContactAddress => ({
  ...noAddress,
  address1,
  city,
  state,
  postalCode: zip,
  phoneNumber: phoneNumber.replaceAll(/\D/g, ''),
});

/** The part, as the cart, an order and a warranty show it. */
export const productInfo = (sku: string, origins: Origins) => {
  // The SKU must be in the catalogue; for one that isn't, reading the fields below throws.
  const product = findProduct(sku)!;
  return {
    skuId: product.sku,
    productId: product.productId,
    skuDisplayName: product.title,
    brand: product.brand,
    partNumber: product.partNumber,
    imageUrl: productPictures(product, origins)[0],
    detailUrl: product.path,
    originalPartType: product.shelf.id,
    categoryLevel1: pathTo(product.shelf)[0]!.name,
    warrantyMonths: warrantyText(product.warrantyMonths),
    prop65: product.shelf.partType.hasProp65Warning ?? false,
  };
};

/**
 * The sub-model, if all of these vehicles have the same. A line can't tell apart vehicles that differ only in that.
 */
const commonSubModel = (catalogVehicleId: string | undefined, garage: readonly GarageVehicle[]) => {
  const sameVehicles = garage.filter((vehicle) => vehicle.catalogVehicleId === catalogVehicleId);
  // The set drops repeats: LX and LX leave one name, which is returned, while LX and EX leave a
  // second one in `others`, so the result is undefined. It is undefined for an empty garage too.
  const [subModel, ...others] = new Set(sameVehicles.map((vehicle) => vehicle.subModel));
  return others.length === 0 ? subModel : undefined;
};

/**
 * The vehicle that a line was bought for, and whether the part fits it. The vehicle is named as in the customer's
 * garage. A part for any car, such as a tool, has none.
 */
export const lineVehicle = (
  { sku, catalogVehicleId }: Pick<CartLine, 'sku' | 'catalogVehicleId'>,
  garage: readonly GarageVehicle[] = [],
) => {
  const vehicle = findVehicle(catalogVehicleId);
  const subModel = commonSubModel(catalogVehicleId, garage);
  const product = findProduct(sku)!;
  // Without a known vehicle this is undefined, so even a part made to order goes through
  // fitmentReplies below.
  const isMadeForIt = vehicle && product.shelf.partType.isMadeToOrder;
  // A vehicle without a known engine is still named.
  const isForIt =
    vehicle && (isMadeForIt || ['fits', 'needs an engine'].includes(fitmentOf(product, vehicle)));
  // A part made to order counts as fitting its vehicle without a look at the fitment data.
  const fitment = isMadeForIt
    ? { vehicleFit: true, vehicleSpecific: true }
    : fitmentReplies(product, vehicle).line;
  // The id is sent back even where the name stays empty because the part doesn't fit.
  return {
    vehicleId: catalogVehicleId ?? '',
    vehicleDisplayName: isForIt ? nameOf(vehicle, subModel) : '',
    ...fitment,
  };
};

const toLine = (
  line: CartLine,
  { lines, discounts }: PricedCart,
  store: Store | undefined,
  garage: GarageVehicle[],
  origins: Origins,
) => {
  // The line must come from the cart that was priced, as priceCart makes an entry for each of its
  // lines. A discount is listed for a line that has an entry in `off`, even if its share is 0
  // cents.
  const price = lines.get(line.id)!;
  return {
    lineItemId: line.id,
    itemQuantity: String(line.quantity),
    selectedFulfillmentType: line.fulfillmentTypeId,
    eligibleForNextDay: line.fulfillmentTypeId === deliveryTypes.nextDay,
    estimatedDeliveryTime: toTimestamp(
      deliveryDay([line], line.fulfillmentTypeId, store),
      '12:00',
      store?.timeZone,
    ),
    ...lineVehicle(line, garage),
    discountsApplied: discounts.filter(({ off }) => off.has(line.id)).map(({ code }) => code),
    configureDescription: line.choices,
    productInfo: productInfo(line.sku, origins),
    lineItemPriceInfo: { ...price, discounted: price.discountPrice > 0 },
  };
};

/**
 * A discount counts as applied if its map has entries. An incomplete deal or a code below its
 * minimum has an empty map, and its message says why.
 */
const toDiscount = ({ code, name, description, isDeal, message, off }: Discount) => ({
  code,
  name,
  description,
  discountMessage: message ?? '',
  applied: off.size > 0,
  inStoreDeal: isDeal,
});

/** The cart as an order in preparation: for the cart, the checkout and after each payment. */
export const orderDetails = (c: Context<RetailerEnv>) => {
  const { session, state, origins } = c.var;
  const shoppingData = shoppingDataOf(session);
  const store = chosenStore(c);
  const priced = priceCart(shoppingData, state.world);
  const checkout = checkoutOf(shoppingData, state.world);
  // Rewards are used before gift cards, and each takes at most what remains: for a total of 50
  // dollars, a card with 30 leaves 20.
  const { payments, left } = payWithBalances(priced, checkout, state.world, session.customer?.rewards);

  const toOrder = (orderId: string, orderType: string, shippingAddress?: ContactAddress) => {
    // The id passed in has to be the one that the shipments carry, or the order ends up without
    // any and is dropped at the end.
    const shipments = priced.shipments.filter((shipment) => shipment.orderId === orderId);
    const lineIds = new Set(shipments.flatMap(({ lines }) => lines.map(({ id }) => id)));
    // A discount is listed in the order that it changes, or in the last one if it changes none.
    const discounts = priced.discounts.filter(({ off }) => {
      // Map keys come in the order they were added, so a deal with parts in both orders is listed
      // once, with the order that holds its first part.
      const [first] = off.keys();
      return first ? lineIds.has(first) : orderId === priced.shipments.at(-1)?.orderId;
    });
    return {
      orderType,
      orderId,
      billingAddress: checkout.billingAddress ?? noAddress,
      shippingAddress,
      promotionInfoList: discounts.filter(({ isDeal }) => isDeal).map(toDiscount),
      couponInfoList: discounts.filter(({ isDeal }) => !isDeal).map(toDiscount),
      shipmentInfoList: shipments.map(({ id, type, method, shippingPrice, lines }) => ({
        shipmentId: id,
        shipmentType: method ? 'SHIP_TO_HOME' : 'BOPUS',
        shipmentMethod: method && shippingMethods[method].name,
        shippingMethodId: method,
        estimatedDeliveryDate: toTimestamp(deliveryDay(lines, type, store), '12:00', store?.timeZone),
        shipmentPriceInfo: { shippingPrice },
        lineItemList: lines.map((line) => toLine(line, priced, store, shoppingData.garage, origins)),
      })),
    };
  };

  // An order without shipments is left out, so the app gets a single order when the whole cart
  // belongs to it.
  return {
    orders: [
      toOrder(checkout.storeOrderId, 'STOREORDER', store ? storeAddress(store) : noAddress),
      toOrder(checkout.onlineOrderId, 'ONLINEORDER', checkout.shippingAddress),
    ].filter(({ shipmentInfoList }) => shipmentInfoList.length > 0),
    grandOrderPriceInfo: priced.price,
    grandPaymentAccountList: payments.map(({ method, accountNumber, lastDigits, amount }) => ({
      paymentMethod: method,
      paymentRefToken: accountNumber,
      maskedAccountNumber: `XXXX${lastDigits}`,
      appliedAmount: amount,
    })),
    totalPriceAfterGiftLoyaltyPayments: left,
  };
};
