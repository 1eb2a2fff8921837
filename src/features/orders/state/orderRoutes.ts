import type { OrderDetails } from './orderRecords';

export interface OrderDetailsRouteParams {
  orderDetails: OrderDetails;
  /** It was looked up by number and e-mail address, and so may not be the customer's own. */
  isTrackOrder: boolean;
  /** Refreshes the list that the order was chosen from. */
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
