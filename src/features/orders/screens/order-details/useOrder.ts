import { useEffect, useEffectEvent, useState } from 'react';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { numberRuns } from '@/core/numberRuns';
import { cancelOrder, cancelShippingGroup, getUserOrderDetails } from '../../api/ordersApi';
import { cancelsWholeOrder, markCancelled } from '../../state/cancelling';
import type { OrderDetails, ShipmentGroup } from '../../state/orderRecords';
import type { OrderDetailsRouteParams } from '../../state/orderRoutes';

const readAgain = ({ orderId, orderType, transactionDate, storeNumber }: OrderDetails) =>
  getUserOrderDetails(orderId, orderType, transactionDate, storeNumber);

const askWhetherToCancel = () =>
  awaitAlert('Kestrova', 'Are you sure you wish to cancel this item(s)?', [
    { text: 'Back', style: 'cancel', resolveValue: false },
    { text: 'Cancel Order', style: 'destructive', resolveValue: true },
  ]);

/** The order as it is now, and the way to cancel it. */
export function useOrder({ orderDetails, isTrackOrder, updateDetails }: OrderDetailsRouteParams) {
  const [given, setGiven] = useState(orderDetails);
  const [order, setOrder] = useState(orderDetails);
  const mayHaveChanged = !isTrackOrder && order.orderStatus !== 'RETURN';
  const [isBusy, setIsBusy] = useState(mayHaveChanged);
  const [isCancelling, setIsCancelling] = useState(false);
  const [startRun] = useState(numberRuns);
  const runOne = useOneAtATime();

  if (given !== orderDetails) {
    setGiven(orderDetails);
    setOrder(orderDetails);
  }

  /** A list that can't be refreshed is no reason to hold back the order. */
  const refreshList = async () => updateDetails?.().catch(() => {});

  const takeFetched = useEffectEvent(async (fetched: OrderDetails | null) => {
    if (fetched && fetched.orderStatusDescription !== order.orderStatusDescription) await refreshList();
    if (fetched) setOrder(fetched);
    setIsBusy(false);
  });
  useEffect(() => {
    if (!mayHaveChanged) return;
    const isNewest = startRun();
    void readAgain(given).then((fetched) => {
      if (isNewest()) void takeFetched(fetched);
    });
  }, [mayHaveChanged, given, startRun]);

  async function cancel(shipment: ShipmentGroup) {
    const isWhole = cancelsWholeOrder(order);
    const { orderId } = order;
    const isCancelled = await (isWhole
      ? cancelOrder(orderId)
      : cancelShippingGroup(orderId, shipment.shipmentId));
    if (!isCancelled) return;
    startRun();
    setIsBusy(false);
    // What a guest has looked up is nobody's to read again.
    const fetched = isTrackOrder ? null : await readAgain(order);
    setOrder(fetched ?? markCancelled(order, isWhole ? undefined : shipment.shipmentId));
    await refreshList();
  }
  const cancelShipment = (shipment: ShipmentGroup) =>
    runOne(async () => {
      if (!(await askWhetherToCancel())) return;
      setIsCancelling(true);
      await cancel(shipment).finally(() => setIsCancelling(false));
    });

  return { order, isBusy, isCancelling, cancelShipment };
}
