import type { OrderDetails } from './orderRecords';

export interface OrderDetailsRouteParams {
  orderDetails: OrderDetails;
  /** The order was looked up by number and email, so it may not belong to the signed-in customer. */
  isTrackOrder: boolean;
  /** Updates the list from which the order was opened. */
  updateDetails?: () => Promise<void>;
}

export interface ReceiptData {
  orderId: string;
  storeNumber: string;
  transactionDate: string;
  transactionNumber: string;
  isReturn: boolean;
}

export interface ReceiptBarcodeRouteParams {
  barcodeData: ReceiptData;
  hideBarcode: boolean;
}
