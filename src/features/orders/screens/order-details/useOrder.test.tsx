/*
 * Checks that `useOrder` updates the order list once more when the reply to a cancellation comes
 * after the hook has stopped waiting for it. The requests are mocked, and the test itself decides
 * when the cancellation is answered.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { getRequest, patchRequest } from '@/core/http/requests';
import { getCurrentAlert, pressAlertButton } from '@/platform/alert/alertQueue';
import type { OrderDetails, ShipmentGroup } from '../../state/orderRecords';
import { useOrder } from './useOrder';

jest.mock('@/core/http/requests', () => ({ getRequest: jest.fn(), patchRequest: jest.fn() }));

/**
 * A minimal navigation for the hook: it is focused, and its listeners are never called.
 */
const navigation = { isFocused: () => true, addListener: () => () => {} };
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation as never}>{children}</NavigationContext>
);

test('the order history is updated when a cancellation is answered late', async () => {
  const shipments = ['1', '2'].map((shipmentId) => ({ shipmentId, cancellable: true }) as ShipmentGroup);
  const orderDetails = { orderId: '7', shipmentGroups: shipments } as OrderDetails;
  const updateDetails = jest.fn(async () => {});
  jest.mocked(getRequest).mockResolvedValue({ orderId: '7', orderPriceInfo: {} });
  // The promise runs its executor at once, so `answer` is already the real resolver when the hook
  // sends its request.
  let answer = (_reply: unknown) => {};
  jest.mocked(patchRequest).mockReturnValue(new Promise((resolve) => void (answer = resolve)));

  const params = { orderDetails, updateDetails, isTrackOrder: false };
  const { result } = renderHook(() => useOrder(params), { wrapper });
  // Even with 0 ms, this lets settled promises run their callbacks inside `act`.
  const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
  await wait();
  act(() => void result.current.cancelShipment(shipments[0]!));
  // Button 1 is 'Cancel Order'; button 0 would go back.
  pressAlertButton(getCurrentAlert()!.buttons[1]!);
  await wait(16_000);
  expect(result.current.isCancelling).toBe(false);
  // The cancellation has updated the list by itself, so those calls are cleared to count only what
  // the late answer causes.
  updateDetails.mockClear();
  answer({});
  await wait();
  expect(updateDetails).toHaveBeenCalledTimes(1);
});
