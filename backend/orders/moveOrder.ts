import type { World } from '../world/types';

/** Sets the status of all shipments that aren't cancelled. */
export const moveOrder = ({ orders }: World, orderId: string, status: string): boolean => {
  const order = orders.find((one) => one.orderId === orderId);
  for (const shipment of order?.shipments ?? []) {
    if (shipment.status === 'CANCELLED') continue;
    shipment.status = status;
    if (status === 'SHIPPED') shipment.trackingNumber ??= `7489${shipment.id.replaceAll(/\D/g, '')}`;
  }
  return !!order;
};
