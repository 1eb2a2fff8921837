import type { OrderAddress } from '@/features/cart/state/cartRecords';
import type { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';

/** The purchase types for filtering the older order history. */
export const OrderType = {
  ONLINEORDER: 'ONLINEORDER',
  INSTOREORDER: 'INSTOREORDER',
  STOREORDER: 'storeOrder',
  RETURNORDER: 'RETURN',
} as const;

/** The statuses for filtering the newer order history. */
export const OrderStatus = {
  ALL_ORDERS: '',
  IN_PROGRESS: 'INPROGRESS',
  COMPLETED: 'COMPLETED',
  CANCELLED: 'CANCELLED',
  RETURNS: 'RETURN',
} as const;
export type OrderStatus = (typeof OrderStatus)[keyof typeof OrderStatus];

export interface OrderPrices {
  totalPrice?: number;
  subTotal?: number;
  savingsPrice?: number;
  promotionsPrice?: number;
  shippingPrice?: number;
  taxPrice?: number;
  corePrice?: number;
  /** By name, such as "STATE BATTERY SALES FEE". */
  stateAuthFees?: Record<string, number>;
}

export interface OrderPayment {
  paymentRefToken: string;
  balance: number;
  paymentId: string;
  appliedAmount: number;
  paymentStatus?: string;
  maskedAccountNumber: string;
  paymentMethod?: string;
  paymentType?: string;
}

export interface OrderLine {
  name: string;
  id: string;
  price: string;
  partNumber: string;
  imageUrl: string;
  skuNumber: string;
  /** The id of the part type. */
  parentProductId: string;
  /** The id of the line. */
  categoryId: string;
  quantity: number;
  vehicleDisplayName?: string;
  vehicleId?: string;
  vehicleFit?: boolean;
  vehicleSpecific?: boolean;
  prop65?: boolean;
  warrantyMonths?: string;
  detailsUrl?: string;
}

/** The lines of a shipment that were bought for the same vehicle. */
export interface OrderVehicleGroup {
  vehicleName: string;
  items: OrderLine[];
}

export interface ShipmentGroup {
  priceInfo: { totalPrice?: number };
  /** The core deposits for the parts in this shipment. Missing if only the deposits of the whole order are known. */
  corePrice?: number;
  cancellable?: boolean;
  shipmentStatus?: string;
  /** In words, such as "READY TO SHIP". */
  shipmentStatusDescription?: string;
  shipmentType?: string;
  shipmentMethod?: string;
  shippingMethodId?: string;
  estimatedDeliveryTime?: string;
  /** Counts lines, not pieces. */
  itemsCount: number;
  trackingNumberUrl?: string;
  products: OrderVehicleGroup[];
  shipmentId: string;
  transactionNumber?: string;
  transactionDate?: string;
  storeNumber?: string;
}

export interface OrderDetails {
  paymentsInformation: OrderPayment[];
  /** "03/05/2027 14:07:00", the format of all purchase dates. */
  orderDate: string;
  orderType: OrderCategory;
  /** In words, such as "READY TO SHIP". */
  orderStatusDescription: string;
  storeNumber: string;
  orderId: string;
  shippingAddress?: OrderAddress;
  billingAddress?: OrderAddress;
  transactionNumber: string | null;
  transactionDate: string;
  orderPrice: OrderPrices & { giftCardDiscount: number; rewardsDiscount: number; stateBatteryTax: number };
  shipmentGroups: ShipmentGroup[];
  /** As a code, such as "OUT_FOR_DELIVERY". */
  orderStatus: string;
}

export interface OrderList {
  links: unknown;
  orders: OrderDetails[];
  itemsCount: number;
  pagesCount: number;
  /** The years with orders. */
  profileOrderYearsList: string[];
}
