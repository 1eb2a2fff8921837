import { useCallback, useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getVehicleVariable, type MonetateEventMap, type MonetateEventName } from './monetateEvents';
import { trackMonetateEvent } from './trackMonetateEvent';

/**
 * Adds events to those of the screen. In a map, undefined removes an event. A click would be sent again with every
 * later event, so use `trackMonetateEvent` for it, and for events of a closing screen.
 */
export type AddMonetateEvent = (
  event: MonetateEventName | Omit<MonetateEventMap, 'recordClick'>,
  sendNow?: boolean,
) => void;

/**
 * Collects the events of a screen for the personalisation service. They are sent after the current render, so that
 * events added by then go out together. They stay collected, and are sent again with the next event.
 */
export function useTrackMonetateEvent(): { addMonetateEvent: AddMonetateEvent } {
  const catalogVehicleId = useAppSelector((state) => getDefaultVehicle(state)?.catalogVehicleId);
  // `customVariables` must stay the first event, even if others are added before the effect runs.
  const events = useRef<MonetateEventMap>({ customVariables: [] });
  const isSendScheduled = useRef(false);

  useEffect(() => {
    events.current.customVariables = [getVehicleVariable()];
  }, [catalogVehicleId]);

  const addMonetateEvent = useCallback<AddMonetateEvent>((event, sendNow = false) => {
    const addedEvents = typeof event === 'string' ? { [event]: true } : event;
    events.current = { ...events.current, ...addedEvents };
    if (!sendNow || isSendScheduled.current) return;
    isSendScheduled.current = true;
    setTimeout(() => {
      isSendScheduled.current = false;
      void trackMonetateEvent(events.current);
    });
  }, []);

  return { addMonetateEvent };
}
