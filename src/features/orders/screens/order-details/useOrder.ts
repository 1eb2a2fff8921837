import { useEffect, useEffectEvent, useState } from 'react';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { SUPPORT_PHONE_NUMBER_IN_LETTERS } from '@/core/constants/retailer';
import { latestOnly } from '@/core/latestOnly';
import { refreshRewards } from '@/core/session/rewardsAccount';
import { useOnReturn } from '@/navigation/useOnReturn';
import { showAlert } from '@/platform/alert';
import { useOnReconnect } from '@/platform/network-state/useOnReconnect';
import { announce, keepFocus } from '@/platform/screen-reader';
import {
  cancelOrder,
  cancelShippingGroup,
  getTrackOrderDetails,
  getUserOrderDetails,
} from '../../api/ordersApi';
import { cancelsWholeOrder, isShipmentCancelled } from '../../state/cancelling';
import type { OrderDetails, ShipmentGroup } from '../../state/orderRecords';
import type { OrderDetailsRouteParams } from '../../state/orderRoutes';

const fetchOwnOrder = ({ orderId, orderType, transactionDate, storeNumber }: OrderDetails) =>
  getUserOrderDetails(orderId, orderType, transactionDate, storeNumber);

/** For orders that were opened by number and email. They may not belong to the customer's account. */
async function lookUpOrder({ orderId, billingAddress }: OrderDetails) {
  if (!billingAddress?.email) return null;
  const order = await getTrackOrderDetails(billingAddress.email, orderId);
  return 'error' in order ? null : order;
}

const NOT_CANCELLED = `SORRY, WE ARE UNABLE TO CANCEL YOUR ORDER. PLEASE CALL ${SUPPORT_PHONE_NUMBER_IN_LETTERS} FOR MORE INFORMATION.`;

/** Shown if neither the cancellation nor the order itself gets an answer. */
const OUTCOME_UNKNOWN =
  'We couldn’t find out whether your order was cancelled. Please look at it again in a moment.';

/** Shown if the order doesn't have the new status yet. */
const STILL_CANCELLING =
  'Your cancellation was received. It may take a few minutes until your order shows it.';

const confirmCancellation = () =>
  awaitAlert('Kestrova', 'Are you sure you wish to cancel this item(s)?', [
    { text: 'Back', style: 'cancel', resolveValue: false },
    { text: 'Cancel Order', style: 'destructive', resolveValue: true },
  ]);

/** Keeps an order up to date, and cancels its shipments. */
export function useOrder({ orderDetails, isTrackOrder, updateDetails }: OrderDetailsRouteParams) {
  const [order, setOrder] = useState(orderDetails);
  const mayChange = order.orderStatus !== 'RETURN';
  // An order that was looked up has just been loaded.
  const [isBusy, setIsBusy] = useState(mayChange && !isTrackOrder);
  const [runOne, isCancelling] = useOneAtATime();
  const [dropPrevious] = useState(latestOnly);

  /** A failure is ignored, because the order can be shown without the list. */
  const refreshList = async () => updateDetails?.().catch(() => {});

  const fetchOrder = () => (isTrackOrder ? lookUpOrder(order) : fetchOwnOrder(order));

  function refresh() {
    if (!mayChange) return;
    const isLatest = dropPrevious();
    void fetchOrder().then(async (fetched) => {
      if (!isLatest()) return;
      if (fetched && fetched.orderStatusDescription !== order.orderStatusDescription) await refreshList();
      if (fetched) setOrder(fetched);
      setIsBusy(false);
    });
  }
  const refreshOnOpen = useEffectEvent(refresh);
  useEffect(() => {
    if (!isTrackOrder) refreshOnOpen();
  }, [isTrackOrder]);
  useOnReturn(refresh);
  // A cancellation that was sent just before the network was lost may have succeeded.
  useOnReconnect(refresh);

  async function cancel(shipment: ShipmentGroup) {
    const { shipmentId } = shipment;
    const onLateAnswer = () => {
      refresh();
      // `refresh` updates the list only if the order's own status has changed, not that of a shipment.
      void refreshList();
    };
    const isAccepted = await (cancelsWholeOrder(order)
      ? cancelOrder(order.orderId, onLateAnswer)
      : cancelShippingGroup(order.orderId, shipmentId, onLateAnswer));
    dropPrevious();
    setIsBusy(false);
    const fetched = await fetchOrder();
    if (fetched) setOrder(fetched);
    const isCancelled = isShipmentCancelled(fetched ?? order, shipmentId);
    if (isCancelled) announce('Order cancelled');
    else if (isAccepted) showAlert('Kestrova', STILL_CANCELLING);
    else if (fetched) showAlert('Kestrova', NOT_CANCELLED);
    else void awaitAlert('Kestrova', OUTCOME_UNKNOWN).then(refresh);
    if (isAccepted || isCancelled) refreshRewards();
    await refreshList();
  }
  async function cancelShipment(shipment: ShipmentGroup) {
    const restoreFocus = keepFocus();
    if (!(await confirmCancellation())) return;
    await runOne(() => cancel(shipment));
    restoreFocus();
  }

  return { order, isBusy, isCancelling, cancelShipment };
}
