import type { AlertButton, AlertPlatform } from './types';

interface ShownAlert {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
}

let last = 0;
let queue: ShownAlert[] = [];
const listeners = new Set<() => void>();

function change(next: ShownAlert[]) {
  queue = next;
  for (const listener of listeners) listener();
}

/** One alert shows at a time, the oldest first. */
export const showAlert: AlertPlatform['showAlert'] = (title, message, buttons = []) => {
  last += 1;
  change([...queue, { id: last, title, message, buttons: buttons.length > 0 ? buttons : [{ text: 'OK' }] }]);
};

export const getCurrentAlert = () => queue.at(0);

/** Takes the current alert away, then does what its button is there for, which may well be the next alert. */
export function pressAlertButton(button: AlertButton) {
  change(queue.slice(1));
  button.onPress?.();
}

export function addAlertListener(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
