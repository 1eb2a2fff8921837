/** What reports read of a checkout: the record that every step of it returns. */
export interface CheckoutRecord {
  summary: { total: number; tax: number; shipping: number; promotions?: number };
  /** What is delivered. */
  sth?: { groups: readonly DeliveryGroup[] };
  /** What is picked up. */
  bopus?: { groups: readonly PickupGroup[] };
}

interface DeliveryGroup {
  orderId: string;
  shipmentId: string;
  shippingPrice: number;
  shippingOptions: { shippingMethodName: string };
}

interface PickupGroup {
  orderId: string;
  shipmentId: string;
  shipmentMethod?: string;
}
