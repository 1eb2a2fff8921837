import { useCallback, useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getVehicleVariable, type MonetateEventMap, type MonetateEventName } from './monetateEvents';
import { trackMonetateEvent } from './trackMonetateEvent';

/**
 * Adds to what the screen has to tell. In a map, a name without content takes its event back. A click would be repeated
 * with each later sending: it goes by `trackMonetateEvent`, like all that a screen tells as it closes.
 */
export type AddMonetateEvent = (
  event: MonetateEventName | Omit<MonetateEventMap, 'recordClick'>,
  sendNow?: boolean,
) => void;

/**
 * Collects what a screen has to tell the personalisation service. Sending waits until what has just happened is
 * drawn, so that all that was added by then goes out together; the collection stays, and the next sending repeats it.
 */
export function useTrackMonetateEvent(): { addMonetateEvent: AddMonetateEvent } {
  const catalogVehicleId = useAppSelector((state) => getDefaultVehicle(state)?.catalogVehicleId);
  const collection = useRef<MonetateEventMap>({ customVariables: [] }); // first in line, whoever adds before the effect
  const isSendingDue = useRef(false);

  useEffect(() => {
    collection.current.customVariables = [getVehicleVariable()];
  }, [catalogVehicleId]);

  const addMonetateEvent = useCallback<AddMonetateEvent>((event, sendNow = false) => {
    const added = typeof event === 'string' ? { [event]: true } : event;
    collection.current = { ...collection.current, ...added };
    if (!sendNow || isSendingDue.current) return;
    isSendingDue.current = true;
    setTimeout(() => {
      isSendingDue.current = false;
      void trackMonetateEvent(collection.current);
    });
  }, []);

  return { addMonetateEvent };
}
