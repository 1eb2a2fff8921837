import { roundToCents } from '@/core/formatters';
import {
  FulfillmentGroup,
  ONLINE_ORDER,
  STORE_ORDER,
  VehicleFitment,
} from '@/features/fulfillment/state/fulfillmentRecords';
import {
  type CartItem,
  type CartProductGroup,
  type CartSkuEntry,
  type FullCartData,
  NO_VEHICLE,
} from '../state/cartRecords';
import { getBatteryFee } from './getBatteryFee';
import type {
  CartAvailabilityReply,
  LineAvailabilityReply,
  LineReply,
  OrderDetailsReply,
  OrderReply,
} from './wire';
import { parseDeliveryMethodAndQuantity } from './lineDelivery';
import { countDiscounts, findOrder, getDeals, getPromotions } from './discountMappers';

function getFitment({ vehicleSpecific, vehicleFit }: LineReply): VehicleFitment {
  if (!vehicleSpecific) return VehicleFitment.NOT_VEHICLE_SPECIFIC;
  return vehicleFit ? VehicleFitment.FIT : VehicleFitment.DOESNOTFIT;
}

/** The price of the whole line. The back end's `retailPrice` is that, but `unitPrice` is for one piece. */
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

/** Merges the two orders of the back end, pickup and delivery, into one cart. */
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
