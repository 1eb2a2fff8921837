/*
 * Answers from the shipment statuses of an order what a cancellation would affect and whether it
 * has already happened.
 */
import type { OrderDetails } from './orderRecords';
import { getShipmentStatus, orderHistoryStatusDescriptions } from './orderStatus';

const CANCELLED = orderHistoryStatusDescriptions.cancelled;

/** Whether the shipment to cancel is the last one that isn't cancelled yet. */
export const cancelsWholeOrder = ({ shipmentGroups }: Pick<OrderDetails, 'shipmentGroups'>) =>
  shipmentGroups.length === 1 ||
  shipmentGroups.filter(({ shipmentStatusDescription: status }) => status !== CANCELLED).length === 1;

/**
 * Removed shipments and those whose cancellation is in progress count too. An unknown id gives
 * false.
 */
export const isShipmentCancelled = ({ shipmentGroups }: OrderDetails, id: string) =>
  shipmentGroups.some(
    ({ shipmentId, shipmentStatusDescription: status }) =>
      shipmentId === id && getShipmentStatus(status).shipmentIsCancelled,
  );
