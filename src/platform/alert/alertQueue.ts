import type { AlertButton, AlertPlatform } from './types';

interface ShownAlert {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  /** The buttons of the alerts that this important alert has suppressed. */
  suppressed?: AlertButton[];
}

let lastId = 0;
let queue: ShownAlert[] = [];
const listeners = new Set<() => void>();

function setQueue(next: ShownAlert[]) {
  queue = next;
  for (const listener of listeners) listener();
}

function add(alert: Omit<ShownAlert, 'id'>) {
  lastId += 1;
  setQueue([...queue, { id: lastId, ...alert }]);
}

/** One alert shows at a time, the oldest first. */
export const showAlert: AlertPlatform['showAlert'] = (title, message, buttons = []) => {
  const [button = { text: 'OK' }, ...others] = buttons;
  const suppressed = queue.find((alert) => alert.suppressed)?.suppressed;
  // An alert with one button only reports a failure, and the important alert has already explained that.
  if (suppressed && others.length === 0) suppressed.push(button);
  else add({ title, message, buttons: [button, ...others] });
};

export const showImportantAlert: AlertPlatform['showImportantAlert'] = (title, message) => {
  const suppressed: AlertButton[] = [];
  const runSuppressed = () => suppressed.forEach(({ onPress }) => onPress?.());
  add({ title, message, buttons: [{ text: 'OK', onPress: runSuppressed }], suppressed });
};

export const getCurrentAlert = () => queue.at(0);

/** Closes the alert first, as the button's action may show the next one. */
export function pressAlertButton(button: AlertButton) {
  setQueue(queue.slice(1));
  button.onPress?.();
}

export function addAlertListener(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
