import type { OrderDetails } from './orderRecords';
import { getShipmentStatus, orderHistoryStatusDescriptions } from './orderStatus';

const CANCELLED = orderHistoryStatusDescriptions.cancelled;

/** Whether nothing of the order is left without the shipment that is to be cancelled. */
export const cancelsWholeOrder = ({ shipmentGroups }: Pick<OrderDetails, 'shipmentGroups'>) =>
  shipmentGroups.length === 1 ||
  shipmentGroups.filter(({ shipmentStatusDescription: status }) => status !== CANCELLED).length === 1;

export const isShipmentCancelled = ({ shipmentGroups }: OrderDetails, id: string) =>
  shipmentGroups.some(
    ({ shipmentId, shipmentStatusDescription: status }) =>
      shipmentId === id && getShipmentStatus(status).shipmentIsCancelled,
  );

/** The order after one of its shipments, or all of them, were cancelled. */
export const markCancelled = (order: OrderDetails, shipmentId?: string): OrderDetails => ({
  ...order,
  ...(!shipmentId && { orderStatus: CANCELLED, orderStatusDescription: CANCELLED }),
  shipmentGroups: order.shipmentGroups.map((shipment) =>
    !shipmentId || shipment.shipmentId === shipmentId
      ? { ...shipment, shipmentStatusDescription: CANCELLED, cancellable: false }
      : shipment,
  ),
});
