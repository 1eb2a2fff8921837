import { lineVehicle, productInfo } from '../cart/orderDetails';
import type { Origins } from '../server/origins';
import { clockAt, momentAt } from '../world/days';
import { deliveryTypes } from '../world/deliveryTypes';
import type { Order, OrderLine, Payment, Shipment } from '../world/types';

const orderTypes: Record<Order['kind'], string> = {
  pickup: 'STOREORDER',
  shipToHome: 'ONLINEORDER',
  inStore: 'InStore',
  return: 'InStore',
};

const paymentTypes: Record<string, string> = {
  PAYPAL: 'PAYPAL',
  GIFTCARD: 'GIFTCERTIFICATE',
  MERCHCARD: 'STORECREDIT',
  LOYALTYCARD: 'LOYALTYCARD',
};

/** "03/05/2027 14:07:00" */
const writeMoment = (date: Date) => {
  const { day, time } = clockAt(date);
  const [year, month, dayOfMonth] = day.split('-');
  return `${month}/${dayOfMonth}/${year} ${time}:00`;
};

const toPayment = ({ method, lastDigits, accountNumber, amount }: Payment) => ({
  paymentMethod: method,
  paymentType: paymentTypes[method] ?? 'CREDITCARD',
  paymentRefToken: accountNumber,
  maskedAccountNumber: lastDigits && `XXXX${lastDigits}`,
  appliedAmount: amount,
  paymentStatus: 'SETTLED',
});

const isOnItsWay = ({ status }: Shipment) => !['PROCESSING', 'READY', 'INITIAL'].includes(status);

const toLine = (line: OrderLine, { deliveryDay }: Shipment, origins: Origins) => ({
  lineItemId: line.id,
  itemQuantity: String(line.quantity),
  estimatedDeliveryTime: deliveryDay && momentAt(deliveryDay),
  ...lineVehicle(line),
  productInfo: productInfo(line.sku, origins),
  lineItemPriceInfo: line.price,
});

/** A placed order, as all calls about orders tell of it. */
export const orderReply = (order: Order, origins: Origins) => {
  const [first] = order.shipments;
  const { storeNumber, transactionNumber } = order;
  return {
    orderId: order.orderId,
    orderSubmittedDate: writeMoment(order.date),
    orderType: orderTypes[order.kind],
    orderStatus: order.kind === 'return' ? 'RETURN' : first?.status.replaceAll(' ', '_'),
    orderStatusDescription: first?.status,
    storeNumber,
    transactionNumber,
    transactionDate: writeMoment(order.date),
    shippingAddress: order.shippingAddress,
    billingAddress: order.billingAddress,
    orderPriceInfo: order.price,
    shipmentInfoList: order.shipments.map((shipment) => ({
      shipmentId: shipment.id,
      shipmentType: order.kind === 'shipToHome' ? 'SHIP_TO_HOME' : 'BOPUS',
      shipmentStatus: shipment.status.replaceAll(' ', '_'),
      shipmentStatusDescription: shipment.status,
      cancellable: !isOnItsWay(shipment),
      shippingMethodId: shipment.lines.some(({ fulfillmentTypeId: type }) => type === deliveryTypes.sameDay)
        ? '207'
        : undefined,
      storeNumber,
      transactionNumber,
      transactionDate: writeMoment(order.date),
      shipmentPriceInfo: { totalPrice: order.price.totalPrice },
      paymentInfoList: order.payments.map(toPayment),
      lineItemList: shipment.lines.map((line) => toLine(line, shipment, origins)),
    })),
  };
};
