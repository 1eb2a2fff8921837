import type { AlertButton, AlertPlatform } from './types';

interface ShownAlert {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  /** The buttons of the alerts that this one has kept from being shown. Only an important alert has them. */
  heldBack?: AlertButton[];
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
  const [button = { text: 'OK' }, ...others] = buttons;
  const heldBack = queue.find((alert) => alert.heldBack)?.heldBack;
  // Nothing can be started while an alert is open, so this one reports what the important alert has already explained.
  if (heldBack && others.length === 0) heldBack.push(button);
  else add({ title, message, buttons: [button, ...others] });
};

export const showImportantAlert: AlertPlatform['showImportantAlert'] = (title, message) => {
  const heldBack: AlertButton[] = [];
  const goOn = () => heldBack.forEach(({ onPress }) => onPress?.());
  add({ title, message, buttons: [{ text: 'OK', onPress: goOn }], heldBack });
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
