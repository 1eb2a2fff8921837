/*
 * Turns the status descriptions of the back end into what the app shows and allows for an order.
 * One table of rules, keyed by description, supplies colour, progress, text and simple status, and
 * small getters read it with a fallback each. Decisions about shipments take another path:
 * `parseStatusDescription` picks the status that counts, `getShipmentStatus` sorts it into flags,
 * and the functions at the end combine those flags with the order type. Lookups are
 * case-sensitive, and only `getOrderColor` and `parseStatusDescription` convert to upper case
 * first.
 */
import type { TextStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import { getOrderTransactionDate } from './orderDates';
import { ORDER_TYPES } from './orderFilters';
import type { OrderDetails, ShipmentGroup } from './orderRecords';

/** The status descriptions of the back end. */
export const orderHistoryStatusDescriptions = Object.freeze({
  processing: 'PROCESSING',
  shipped: 'SHIPPED',
  complete: 'COMPLETE',
  cancelled: 'CANCELLED',
  initial: 'INITIAL',
  removed: 'REMOVED',
  ready: 'READY',
  inStorePicked: 'IN_STORE_PICKED',
  readyToShip: 'READY TO SHIP',
  cancellationInProgress: 'CANCELLATION IN PROGRESS',
  outForDelivery: 'OUT FOR DELIVERY',
  submitted: 'SUBMITTED',
  pickedup: 'PICKED UP',
  delivered: 'DELIVERED',
  readyForPickUp: 'READY FOR PICK UP',
  return: 'RETURN',
  delayed: 'DELAYED',
  unknownStatus: 'UNKNOWN STATUS',
  issueWithDelivery: 'ISSUE WITH DELIVERY',
});
const descriptions = orderHistoryStatusDescriptions;

type StatusColor = 'blue' | 'red' | 'green';
/**
 * 'initial' is also the fallback, so it doesn't prove that an order is new.
 */
type SimpleStatus = 'initial' | 'canceled' | 'ready';

/**
 * Any field may be missing, and its getter then decides: no colour or the default entry, no
 * progress, the status itself as text, or 'initial'.
 */
interface StatusRule {
  color?: StatusColor;
  /** The filled part of the progress bar. */
  progress?: '20%' | '40%' | '80%' | '100%';
  /** The text to show, if it isn't the status itself. */
  text?: string;
  simple?: SimpleStatus;
}

/**
 * The keys come from the descriptions above, so a renamed description moves its rule along. A
 * description without an entry, such as SUBMITTED, isn't an error and simply gets the fallbacks.
 */
const rules: Record<string, StatusRule> = {
  [descriptions.processing]: { color: 'blue', progress: '20%' },
  [descriptions.shipped]: { color: 'green', progress: '80%', text: 'Shipped', simple: 'ready' },
  [descriptions.complete]: { color: 'green', progress: '100%', simple: 'ready' },
  [descriptions.cancelled]: { color: 'red', progress: '100%', simple: 'canceled' },
  [descriptions.initial]: { color: 'blue', progress: '20%' },
  [descriptions.removed]: { color: 'red', progress: '100%', simple: 'canceled' },
  [descriptions.ready]: { color: 'green', progress: '80%', text: 'Ready for Pick up', simple: 'ready' },
  [descriptions.inStorePicked]: { color: 'green', progress: '100%', text: 'Purchased', simple: 'ready' },
  [descriptions.readyToShip]: { color: 'blue', progress: '40%', text: 'Ready to ship' },
  [descriptions.cancellationInProgress]: {
    color: 'red',
    text: 'Cancellation in progress',
    simple: 'canceled',
  },
  [descriptions.outForDelivery]: { color: 'green', progress: '80%', text: 'Out For Delivery' },
  [descriptions.pickedup]: { color: 'green' },
  [descriptions.delivered]: { color: 'green', progress: '100%' },
  [descriptions.readyForPickUp]: { color: 'green' },
  [descriptions.return]: { color: 'green', text: 'Returned' },
  [descriptions.delayed]: { color: 'red', progress: '80%' },
  [descriptions.unknownStatus]: { progress: '80%' },
  [descriptions.issueWithDelivery]: { progress: '80%' },
};

/**
 * A missing or unlisted description gives an empty rule, so callers can read a field without
 * checking first.
 */
const getRule = (description = ''): StatusRule => rules[description] ?? {};

const toTextStyle = (color: string): TextStyle => ({ color, textTransform: 'capitalize' });
/**
 * Built once, so the same style object is returned for a colour on every render.
 */
const textStyles: Record<StatusColor, TextStyle> = {
  blue: toTextStyle(colors.stateBlue),
  red: toTextStyle(colors.stateRed),
  green: toTextStyle(colors.stateGreen),
};

/** The text style for a status, or the entry of `palette` for its colour. */
export function getOrderColor(description?: string): TextStyle | undefined;
/**
 * With a palette there is always a result, since a status without a colour takes the `default`
 * entry. Without one, the result can be undefined.
 */
export function getOrderColor<Entry>(
  description: string | undefined,
  palette: Record<StatusColor | 'default', Entry>,
): Entry;
export function getOrderColor<Entry>(
  description?: string,
  palette?: Record<StatusColor | 'default', Entry>,
): Entry | TextStyle | undefined {
  const { color } = getRule(description?.toUpperCase());
  if (palette) return palette[color ?? 'default'];
  return color && textStyles[color];
}

/**
 * Looks up the description as it is, so it has to be in upper case. Undefined means that the
 * status has no progress, as with RETURN.
 */
export const getOrderProgress = (description?: string) => getRule(description).progress;

/**
 * Drops apostrophes, then splits at other signs, before a capital that follows a small letter, and
 * between letters and digits. "backOrdered_2soon" becomes back, Ordered, 2 and soon, and then
 * "Back Ordered 2 Soon". Only first letters are changed, so DELIVERED stays in capitals. The
 * filter removes the empty pieces that signs at either end leave behind.
 */
const toStartCase = (text: string) =>
  text
    .replace(/['’]/g, '')
    .split(/[^\p{L}\p{N}]+|(?<=\p{Ll})(?=\p{Lu})|(?<=\p{L})(?=\p{N})|(?<=\p{N})(?=\p{L})/u)
    .filter(Boolean)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/**
 * The order type matters for COMPLETE alone: a pickup order reads "Picked Up", while others have
 * no text in the rule and show COMPLETE. Other statuses use the text of their rule, such as
 * "Purchased" for IN_STORE_PICKED, or else their own words.
 */
export function getStatusDescription(description = '', orderType?: OrderCategory): string {
  const isPickedUp =
    description === descriptions.complete && orderType === OrderCategory.BUY_ONLINE_PICK_UP_IN_STORE;
  return isPickedUp ? 'Picked Up' : (getRule(description).text ?? toStartCase(description));
}

export function getOrderTitle(orderType: OrderCategory, orderStatusDescription?: string): string {
  switch (orderType) {
    case OrderCategory.BUY_ONLINE_PICK_UP_IN_STORE:
      return ORDER_TYPES.storeOrder;
    case OrderCategory.SHIP_TO_HOME:
      return ORDER_TYPES.ONLINEORDER;
    case OrderCategory.IN_STORE_PURCHASE:
      // The one title that depends on the status, which must be exactly RETURN.
      return orderStatusDescription === descriptions.return ? 'In-Store Return' : ORDER_TYPES.INSTOREORDER;
    default:
      return 'UNKNOWN ORDER';
  }
}

/**
 * Takes the keys of the descriptions, not their texts, so a misspelt name fails to compile. An
 * undefined description matches none.
 */
const isOneOf = (description: string | undefined, ...names: (keyof typeof descriptions)[]) =>
  names.some((name) => descriptions[name] === description);

/**
 * The flags can overlap: PROCESSING sets both `shipmentIsProcessing` and `bopusReadyForPickup`. A
 * status such as SHIPPED sets none, so a caller that negates a flag also lets through statuses
 * that aren't listed here.
 */
export const getShipmentStatus = (description?: string) => ({
  shipmentIsCancelled: isOneOf(description, 'removed', 'cancelled', 'cancellationInProgress'),
  shipmentIsProcessing: isOneOf(description, 'processing', 'initial'),
  // The barcode is shown while the order is still processing, because the customer may be at the store before the
  // message that it is ready.
  bopusReadyForPickup: isOneOf(description, 'processing', 'ready'),
  orderFulfilled: isOneOf(description, 'complete', 'delivered', 'pickedup'),
});

export const getSimpleOrderStatus = (description?: string): SimpleStatus =>
  getRule(description).simple ?? 'initial';

/** With a delivery, each shipment has its own status. Other orders have one status. */
export const parseStatusDescription = (
  { shipmentStatusDescription }: Pick<ShipmentGroup, 'shipmentStatusDescription'>,
  { orderType, orderStatusDescription }: Pick<OrderDetails, 'orderType' | 'orderStatusDescription'>,
) =>
  (orderType === OrderCategory.SHIP_TO_HOME
    ? shipmentStatusDescription
    : orderStatusDescription
  )?.toUpperCase();

/** Whether nothing is left to ship. */
export const isFinished = (order: OrderDetails) =>
  order.shipmentGroups.every((shipment) => {
    // Outside of deliveries this is the order's status, so the shipments of such an order all get
    // the same answer. An order without shipments counts as finished, because `every` is true for
    // an empty list.
    const status = parseStatusDescription(shipment, order);
    const { shipmentIsCancelled, orderFulfilled } = getShipmentStatus(status);
    // Statuses that end the shipping but set neither of the flags above. READY is in none of the
    // groups, so it keeps an order unfinished.
    const hasLeft = isOneOf(status, 'shipped', 'outForDelivery', 'inStorePicked', 'return');
    return shipmentIsCancelled || orderFulfilled || hasLeft;
  });

/** Whether all data for the barcode of the receipt is known. */
export const isReceiptBarcodeAvailable = (
  shipment: Pick<ShipmentGroup, 'storeNumber' | 'transactionDate' | 'transactionNumber'>,
  order: Pick<OrderDetails, 'orderType' | 'transactionDate'>,
) => !!(shipment.storeNumber && getOrderTransactionDate(order, shipment) && shipment.transactionNumber);

/**
 * Two things must hold: the purchase has got far enough for its type, and the data for the barcode
 * is complete.
 */
export function showReceiptBarcodeForShipment(shipment: ShipmentGroup, order: OrderDetails): boolean {
  const status = getShipmentStatus(parseStatusDescription(shipment, order));
  // Picks the condition by order type. A delivery that is SHIPPED is neither cancelled nor
  // processing, so it passes, while a pickup that is PROCESSING already counts as ready and
  // doesn't.
  const isDone = {
    [OrderCategory.SHIP_TO_HOME]: !status.shipmentIsCancelled && !status.shipmentIsProcessing,
    [OrderCategory.BUY_ONLINE_PICK_UP_IN_STORE]: !status.bopusReadyForPickup,
    [OrderCategory.IN_STORE_PURCHASE]: order.orderStatus === 'RETURN',
    [OrderCategory.UNKNOWN]: false,
  }[order.orderType];
  // The date comes from the shipment for a delivery and from the order otherwise, so a delivery
  // without its own shipment date has no barcode.
  return isDone && isReceiptBarcodeAvailable(shipment, order);
}
