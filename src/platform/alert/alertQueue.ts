import type { AlertButton, AlertPlatform } from './types';

interface ShownAlert {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  isLastWord?: boolean;
}

let last = 0;
let queue: ShownAlert[] = [];
const listeners = new Set<() => void>();

function change(next: ShownAlert[]) {
  queue = next;
  for (const listener of listeners) listener();
}

function add(alert: Omit<ShownAlert, 'id'>) {
  last += 1;
  change([...queue, { id: last, ...alert }]);
}

/** One alert shows at a time, the oldest first. */
export const showAlert: AlertPlatform['showAlert'] = (title, message, buttons = []) => {
  if (buttons.length > 0) add({ title, message, buttons });
  // Nobody can begin anything while an alert is open, so this is about what has ended with the last word.
  else if (!queue.some(({ isLastWord }) => isLastWord)) add({ title, message, buttons: [{ text: 'OK' }] });
};

export const showLastWord: AlertPlatform['showLastWord'] = (title, message) =>
  add({ title, message, buttons: [{ text: 'OK' }], isLastWord: true });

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
