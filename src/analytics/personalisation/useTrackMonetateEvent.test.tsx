/*
 * Renders the hook with the real store and replaces only the client's post, so that the collected
 * events pass through the real builders and the consent check. Each test adds events, lets the
 * scheduled send happen and compares what post was given. The store lives on between the tests:
 * the second one expects the vehicle that the first one chose.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, useEffect } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { updateCartObject } from '@/features/cart/state/cartSlice';
import type { CartSkuEntry } from '@/features/cart/state/cartRecords';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { Monetate } from './monetateClient';
import { useTrackMonetateEvent } from './useTrackMonetateEvent';

/**
 * The interceptors don't run with this mock, so the bodies hold just the events, without channel
 * or device id.
 */
const post = jest.spyOn(Monetate, 'post').mockResolvedValue({});
/** The last part of each event's name, and its content. */
const sent = () =>
  post.mock.calls.map(([, body]) =>
    (body as { events: { eventType: string }[] }).events.map(({ eventType, ...event }) => [
      eventType.split(':')[2],
      Object.values(event)[0],
    ]),
  );
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
/** Events are sent in the next task. */
const run = async (steps: () => void) => {
  // Leaving act runs the pending effects, so events they add are collected before the timer fires.
  act(steps);
  await act(() => jest.advanceTimersByTimeAsync(0));
};
const vehicle = (value: string) => ['CustomVariables', [{ value, variable: 'vehicleId' }]];

test('a screen’s events are sent together, and sent again with their current content', async () => {
  const { result } = renderHook(useTrackMonetateEvent, { wrapper });
  const add = result.current.addMonetateEvent;
  await run(() => {
    add('cart');
    add({ pageView: 'MiniCart' }, true);
    add({ recordImpression: ['t1'] }, true);
  });
  // Two calls ask for sending, but the second finds a send scheduled, so there is one request. The
  // vehicle comes first because the hook's map starts with customVariables.
  expect(sent()).toEqual([
    [vehicle('0'), ['Cart', []], ['PageView', 'MiniCart'], ['RecImpressions', ['t1']]],
  ]);

  post.mockClear();
  await run(() => {
    store.dispatch(setVehicleState({ defaultVehicle: { catalogVehicleId: '77' } as GarageVehicle }));
    store.dispatch(updateCartObject({ cart: { '123': { count: 1 } as CartSkuEntry } }));
    // Takes the impression out of the collection. Without sendNow nothing goes out, as the next
    // check shows.
    add({ recordImpression: undefined });
  });
  expect(sent()).toEqual([]);
  await run(() => add({ pageView: 'HomeScreen' }, true));
  // The map keeps only true for the cart, so its lines are read anew at sending and now hold sku
  // 123.
  expect(sent()).toEqual([
    [vehicle('77'), ['Cart', [expect.objectContaining({ sku: '123' })]], ['PageView', 'HomeScreen']],
  ]);
});

test('events that are added during the sending are not lost', async () => {
  post.mockClear();
  const useScreen = ({ page }: { page: string }) => {
    const { addMonetateEvent } = useTrackMonetateEvent();
    // addMonetateEvent keeps its identity between renders, so this effect runs again only when the
    // page changes.
    useEffect(() => addMonetateEvent({ pageView: page }, true), [page, addMonetateEvent]);
    return addMonetateEvent;
  };
  const { result, rerender } = renderHook(useScreen, { wrapper, initialProps: { page: 'first' } });
  await run(() => {
    result.current({ recordImpression: ['t1'] }, true);
    rerender({ page: 'second' });
  });
  // The new page replaces 'first' under the same key and so keeps its place before the impression,
  // which was added later.
  expect(sent().at(-1)).toEqual([vehicle('77'), ['PageView', 'second'], ['RecImpressions', ['t1']]]);
});
