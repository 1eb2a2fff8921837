import { lineVehicle, productInfo } from '../cart/orderDetails';
import { methodOf, shippingMethods } from '../cart/shipments';
import type { Origins } from '../server/origins';
import { toTimestamp, formatDateTime } from '../world/days';
import type { GarageVehicle, Order, OrderLine, Payment, Shipment, World } from '../world/types';

const orderTypes: Record<Order['kind'], string> = {
  pickup: 'STOREORDER',
  shipToHome: 'ONLINEORDER',
  inStore: 'InStore',
  return: 'InStore',
};

/** The purchase types that filter orders and the rewards activity. */
export const kindsOfOrderType = {
  ONLINEORDER: 'shipToHome',
  INSTOREORDER: 'inStore',
  storeOrder: 'pickup',
  RETURN: 'return',
} satisfies Record<string, Order['kind']>;

const paymentTypes: Record<string, string> = {
  PAYPAL: 'PAYPAL',
  GIFTCARD: 'GIFTCERTIFICATE',
  MERCHCARD: 'STORECREDIT',
  LOYALTYCARD: 'LOYALTYCARD',
};

const toPayment = ({ method, lastDigits, accountNumber, amount }: Payment) => ({
  paymentMethod: method,
  paymentType: paymentTypes[method] ?? 'CREDITCARD',
  paymentRefToken: accountNumber,
  maskedAccountNumber: lastDigits && `XXXX${lastDigits}`,
  appliedAmount: amount,
  paymentStatus: 'SETTLED',
});

/** A shipment can be cancelled until it is packed. */
export const isCancellable = ({ status }: Shipment) => ['PROCESSING', 'READY', 'INITIAL'].includes(status);

/** The status codes that differ from the status text. All others only have underscores for spaces. */
const statusCodes: Record<string, string> = {
  INITIAL: 'PROCESSING',
  'READY TO SHIP': 'PENDING_SHIPMENT',
  SHIPPED: 'SHIPPED_MULTIPLE',
  'PICKED UP': 'COMPLETE',
};

/** An order has the status of its slowest shipment. */
const slowestFirst = ['PROCESSING', 'READY TO SHIP', 'DELAYED', 'SHIPPED', 'OUT FOR DELIVERY', 'READY'];
export const orderStatusOf = ({ kind, shipments }: Order) => {
  if (kind === 'return') return { code: 'RETURN', words: 'RETURN' };
  const states = shipments.map(({ status }) => status);
  const words =
    slowestFirst.find((status) => states.includes(status)) ??
    states.find((status) => status !== 'CANCELLED') ??
    'CANCELLED';
  return { code: statusCodes[words] ?? words.replaceAll(' ', '_'), words };
};

const toLine = (
  line: OrderLine,
  { deliveryDay }: Shipment,
  garage: GarageVehicle[] | undefined,
  origins: Origins,
) => ({
  lineItemId: line.id,
  itemQuantity: String(line.quantity),
  estimatedDeliveryTime: deliveryDay && toTimestamp(deliveryDay),
  ...lineVehicle(line, garage),
  productInfo: productInfo(line.sku, origins),
  lineItemPriceInfo: line.price,
});

/** A placed order, as in all replies about orders. */
export const orderReply = (order: Order, { customers }: World, origins: Origins) => {
  const garage = customers.find(({ profileId }) => profileId === order.profileId)?.shoppingData.garage;
  const status = orderStatusOf(order);
  const { storeNumber, transactionNumber } = order;
  return {
    orderId: order.orderId,
    orderSubmittedDate: formatDateTime(order.date),
    orderType: orderTypes[order.kind],
    orderStatus: status.code,
    orderStatusDescription: status.words,
    storeNumber,
    transactionNumber,
    transactionDate: formatDateTime(order.date),
    shippingAddress: order.shippingAddress,
    billingAddress: order.billingAddress,
    orderPriceInfo: order.price,
    shipmentInfoList: order.shipments.map((shipment) => {
      const method = order.kind === 'shipToHome' ? methodOf(shipment.lines[0]!) : undefined;
      return {
        shipmentId: shipment.id,
        shipmentType: order.kind === 'shipToHome' ? 'SHIP_TO_HOME' : 'BOPUS',
        shipmentStatus: shipment.status.replaceAll(' ', '_'),
        shipmentStatusDescription: shipment.status,
        cancellable: isCancellable(shipment),
        shipmentMethod: method && shippingMethods[method].name,
        shippingMethodId: method,
        trackingNumberUrl:
          shipment.trackingNumber && `${origins.web}/site/track?number=${shipment.trackingNumber}`,
        storeNumber,
        transactionNumber,
        transactionDate: formatDateTime(order.date),
        shipmentPriceInfo: { totalPrice: shipment.totalPrice },
        paymentInfoList: order.payments.map(toPayment),
        lineItemList: shipment.lines.map((line) => toLine(line, shipment, garage, origins)),
      };
    }),
  };
};
