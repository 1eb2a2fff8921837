/*
 * Describes the order replies as they arrive, before the mappers turn them into the records that
 * the screens use. A list holds orders, an order holds shipments, and a shipment holds lines.
 * Every field of a list or an order is optional, so `{}` fits both types and readers have to cope
 * with gaps.
 */
import type { OrderAddress } from '@/features/cart/state/cartRecords';
import type { OrderPayment, OrderPrices, ShipmentGroup } from '../state/orderRecords';

export interface OrderLineReply {
  lineItemId: string;
  /**
   * Text, not a number. Adding two of them would join '1' and '1' to '11'.
   */
  itemQuantity: string;
  estimatedDeliveryTime?: string;
  vehicleDisplayName?: string;
  vehicleId?: string;
  vehicleFit?: boolean;
  vehicleSpecific?: boolean;
  /** Missing if the part isn't sold any more. The price may be missing, too. */
  productInfo?: {
    skuDisplayName: string;
    productId: string;
    partNumber: string;
    imageUrl?: string;
    skuId: string;
    originalPartType: string;
    prop65?: boolean;
    warrantyMonths?: string;
    detailUrl?: string;
  };
  lineItemPriceInfo?: { unitPrice: number; corePrice?: number };
}

export interface ShipmentReply extends Omit<
  ShipmentGroup,
  'corePrice' | 'estimatedDeliveryTime' | 'itemsCount' | 'priceInfo' | 'products'
> {
  shipmentPriceInfo?: { totalPrice?: number };
  paymentInfoList?: Partial<OrderPayment>[];
  lineItemList?: OrderLineReply[];
}

export interface OrderReply {
  /**
   * `readOrder` accepts `transactionNumber` in its place and rejects if both are missing.
   */
  orderId?: string;
  orderSubmittedDate?: string;
  orderType?: string;
  orderStatus?: string;
  orderStatusDescription?: string;
  storeNumber?: string;
  transactionNumber?: string;
  transactionDate?: string | null;
  shippingAddress?: OrderAddress;
  billingAddress?: OrderAddress;
  orderPriceInfo?: OrderPrices;
  shipmentInfoList?: ShipmentReply[];
}

export interface OrderListReply {
  links?: unknown;
  orders?: OrderReply[];
  totalNoOfOrders?: number;
  totalNoOfPages?: number;
  profileOrderYearsList?: string[];
}
