import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { roundToCents } from '@/core/formatters';
import {
  getFulfillmentState,
  prepareFulfillmentOptions,
} from '@/features/fulfillment/state/fulfillmentOptions';
import {
  FulfillmentGroup,
  FulfillmentMethod,
  ONLINE_ORDER,
  type SkuFulfillmentOption,
  STORE_ORDER,
  VehicleFitment,
} from '@/features/fulfillment/state/fulfillmentRecords';
import {
  type CartDiscount,
  type CartItem,
  type CartProductGroup,
  type CartSkuEntry,
  type FullCartData,
  NO_VEHICLE,
} from '../state/cartRecords';
import { getBatteryFee } from './getBatteryFee';
import type {
  CartAvailabilityReply,
  DiscountReply,
  LineAvailabilityReply,
  LineReply,
  OrderDetailsReply,
  OrderReply,
} from './wire';

const { SAMEDAY, NEXTDAY, ONLINEORDER } = FulfillmentMethod;
const ONLY_DELIVERED = 'Promo codes can only be applied to ship to home orders (exclusions may apply).';

type DeliveryMethod = Pick<
  CartItem,
  'fulfillmentOptions' | 'selectedMethod' | 'availableQuantity' | 'nddQuantity'
>;

const noMethod: DeliveryMethod = {
  fulfillmentOptions: [],
  selectedMethod: undefined,
  availableQuantity: 0,
  nddQuantity: 0,
};

/** A quicker way that has too few left gives way to the next slower one that has any. */
function chooseDelivery(options: readonly SkuFulfillmentOption[], quantity: number) {
  const byType = new Map(options.map((option) => [option.fulfillmentTypeId, option]));
  const left = (typeId: FulfillmentMethod) => byType.get(typeId)?.availableQty ?? 0;
  const isShort = (typeId: FulfillmentMethod) => left(typeId) > 0 && quantity > left(typeId);

  let method = options.find(({ selected }) => selected);
  if (method?.fulfillmentTypeId === SAMEDAY && isShort(SAMEDAY)) method = byType.get(NEXTDAY);
  if (method?.fulfillmentTypeId === NEXTDAY && isShort(NEXTDAY) && left(ONLINEORDER) > 0)
    method = byType.get(ONLINEORDER);
  return { method, availableQuantity: left(ONLINEORDER), nddQuantity: left(NEXTDAY) };
}

function choosePickup(options: readonly SkuFulfillmentOption[]) {
  const method = options.find(({ groupTypeId }) => groupTypeId === FulfillmentGroup.STOREORDER);
  if (!method) notifyAboutError('NO BOPUS OPTION FOR STORE ORDER SELECTED');
  return { method, availableQuantity: method?.availableQty ?? 0, nddQuantity: 0 };
}

/** How one line is to reach the customer. */
export function parseDeliveryMethodAndQuantity(
  options: readonly SkuFulfillmentOption[],
  quantity: number,
  group: FulfillmentGroup,
): DeliveryMethod {
  const isPickup = group === FulfillmentGroup.STOREORDER;
  const { method, ...quantities } = isPickup ? choosePickup(options) : chooseDelivery(options, quantity);
  if (!method) return noMethod;
  return {
    ...quantities,
    selectedMethod: { ...method, fulfillmentState: getFulfillmentState(method) },
    fulfillmentOptions: prepareFulfillmentOptions(options),
  };
}

function getFitment({ vehicleSpecific, vehicleFit }: LineReply): VehicleFitment {
  if (!vehicleSpecific) return VehicleFitment.NOT_VEHICLE_SPECIFIC;
  return vehicleFit ? VehicleFitment.FIT : VehicleFitment.DOESNOTFIT;
}

const getPrice = ({ itemQuantity, lineItemPriceInfo: price }: LineReply) =>
  price.discounted
    ? {
        price: String(roundToCents(price.unitPrice * Number(itemQuantity))),
        strikethroughPrice: String(price.retailPrice),
      }
    : { price: String(price.retailPrice) };

function mapLine(
  line: LineReply,
  availability: LineAvailabilityReply | undefined,
  { orderId, group }: { orderId: string; group: FulfillmentGroup },
): CartItem {
  const { productInfo: product, lineItemPriceInfo: price } = line;
  const quantity = Number.parseInt(line.itemQuantity, 10) || 0;
  return {
    ...parseDeliveryMethodAndQuantity(availability?.fulfillmentOptions ?? [], quantity, group),
    ...getPrice(line),
    name: product.skuDisplayName,
    id: product.productId,
    partNumber: product.partNumber,
    imageUrl: product.imageUrl ?? '',
    vehicleFitmentLabel: getFitment(line),
    skuNumber: product.skuId,
    brand: product.brand,
    parentProductId: product.originalPartType,
    categoryId: line.lineItemId,
    commerceId: line.lineItemId,
    priceCore: price.corePrice ?? 0,
    quantity,
    category: product.categoryLevel1,
    errorMessage: null,
    vehicleDisplayName: line.vehicleDisplayName,
    vehicleId: line.vehicleId,
    vehicleFit: line.vehicleFit,
    detailUrl: product.detailUrl,
    discount: price.discountPrice ?? 0,
    unitCorePrice: price.coreUnitPrice ?? 0,
    unitPrice: price.unitPrice,
    discountsApplied: line.discountsApplied ?? [],
    configureDescription: line.configureDescription,
    sthFulfillmentTypes: availability?.sthFulfillmentTypes ?? '',
    orderId,
  };
}

const toSkuEntry = (item: CartItem): CartSkuEntry => ({
  count: item.quantity,
  fulfillmentTypeId: item.selectedMethod?.fulfillmentTypeId ?? 0,
  totalPrice: (item.unitPrice * item.quantity).toFixed(2),
  corePrice: String(item.priceCore),
  brand: item.brand,
  discountPrice: String(item.discount),
  originalPartTypeId: item.parentProductId,
  repositoryPartTypeId: item.id,
  partNumber: item.partNumber,
  availableQuantity: item.availableQuantity,
});

function groupByVehicle(items: readonly CartItem[]): CartProductGroup[] {
  const groups = new Map<string, CartProductGroup>();
  for (const item of items) {
    const vehicleName = (item.vehicleFit && item.vehicleDisplayName) || NO_VEHICLE;
    const lines = groups.get(vehicleName)?.items ?? [];
    groups.set(vehicleName, {
      items: [...lines, item],
      vehicleName,
      vehicleId: item.vehicleId,
      type: 'PARTS',
    });
  }
  return [...groups.values()];
}

export const cartQuantity = (items: readonly Pick<CartItem, 'quantity'>[]): number =>
  items.reduce((count, { quantity }) => count + quantity, 0);

/** By the code of a discount: how many lines it touches. */
type DiscountCounts = ReadonlyMap<string, number>;

function countDiscounts(items: readonly CartItem[]): DiscountCounts {
  const counts = new Map<string, number>();
  for (const { discountsApplied } of items)
    for (const code of new Set(discountsApplied)) counts.set(code, (counts.get(code) ?? 0) + 1);
  return counts;
}

const findOrder = ({ orders = [] }: OrderDetailsReply, type: string) =>
  orders.find(({ orderType }) => orderType === type);

const withCount =
  (counts: DiscountCounts) =>
  (discount: DiscountReply): CartDiscount => ({ ...discount, itemCount: counts.get(discount.code) ?? 0 });

export const getDeals = (details: OrderDetailsReply, counts: DiscountCounts): CartDiscount[] =>
  [ONLINE_ORDER, STORE_ORDER]
    .flatMap((type) => findOrder(details, type)?.promotionInfoList ?? [])
    .map(withCount(counts));

/** On a part that is picked up a code does nothing, and the customer should know why. */
const mapBopusPromotions = (coupons: readonly DiscountReply[]) =>
  coupons.map((coupon) => ({ ...coupon, discountMessage: coupon.discountMessage || ONLY_DELIVERED }));

export function getPromotions(details: OrderDetailsReply, counts: DiscountCounts): CartDiscount[] {
  const online = findOrder(details, ONLINE_ORDER)?.couponInfoList ?? [];
  const coupons =
    online.length > 0 ? online : mapBopusPromotions(findOrder(details, STORE_ORDER)?.couponInfoList ?? []);
  return coupons.map(withCount(counts));
}

/** Makes one cart of the two orders. */
export function mapGetCartItemsResponse(
  details?: OrderDetailsReply | null,
  availability?: CartAvailabilityReply | null,
): { fullCartData: FullCartData; skuMappings: Record<string, CartSkuEntry> } | null {
  if (!details || !availability) return null;
  const pickup = findOrder(details, STORE_ORDER);
  const online = findOrder(details, ONLINE_ORDER);

  const mapItems = (order: OrderReply | undefined, group: FulfillmentGroup) =>
    (order?.shipmentInfoList ?? [])
      .flatMap(({ lineItemList }) => lineItemList)
      .map((line) => {
        const options = availability.lineItemFulfillmentOptions!.find(
          ({ commerceItemId }) => commerceItemId === line.lineItemId,
        );
        return mapLine(line, options, { orderId: order!.orderId, group });
      });
  const items = [
    ...mapItems(pickup, FulfillmentGroup.STOREORDER),
    ...mapItems(online, FulfillmentGroup.ONLINEORDER),
  ];

  const counts = countDiscounts(items);
  const { grandOrderPriceInfo: price } = details;
  return {
    skuMappings: Object.fromEntries(items.map((item) => [item.skuNumber, toSkuEntry(item)])),
    fullCartData: {
      products: groupByVehicle(items),
      count: cartQuantity(items),
      total: price.totalPrice,
      totalBeforeShippingAndTax: price.itemTotalPrice?.toFixed(2),
      subtotal: price.subTotal,
      tax: price.taxPrice,
      promotionSaving: price.promotionsPrice,
      saving: price.savingsPrice,
      priceCore: price.corePrice,
      stateBatteryTax: getBatteryFee(price),
      deals: getDeals(details, counts),
      promotions: getPromotions(details, counts),
      oneFulfillment: availability.oneFulfillment,
      sthShippingAddress: online?.shippingAddress,
      pickupAddress: pickup?.shippingAddress,
      billingAddress: pickup?.billingAddress ?? online?.billingAddress,
    },
  };
}
