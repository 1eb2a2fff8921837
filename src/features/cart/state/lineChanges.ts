import { useSyncExternalStore } from 'react';

/** So long after the last press a new number is sent: three presses are one request. */
const QUIET_MS = 1000;

interface WaitingChange {
  quantity: number;
  timer: ReturnType<typeof setTimeout>;
  sendNow: () => Promise<unknown>;
}

interface SentChange {
  /** Missing where something else of the line changes. */
  quantity?: number;
  answer: Promise<unknown>;
}

/** By SKU number, for all screens: a part can be on a shelf, on its own page and in the cart at once. */
const waiting = new Map<string, WaitingChange>();
const onTheirWay = new Map<string, SentChange>();
const listeners = new Set<() => void>();

const tellListeners = () => listeners.forEach((listener) => listener());

function stopWaiting(skuNumber: string): void {
  clearTimeout(waiting.get(skuNumber)?.timer);
  waiting.delete(skuNumber);
}

/**
 * The one way to change a line, wherever that is pressed: nothing else is sent for the part until `send` has settled. A
 * press in the meantime is ignored and resolves to undefined. A number that still waits goes first, as `send` may count on
 * from it.
 */
export async function changeLine<Result>(
  skuNumber: string,
  send: () => Promise<Result>,
  quantity?: number,
): Promise<Result | undefined> {
  if (onTheirWay.has(skuNumber)) return undefined;
  const before = waiting.get(skuNumber);
  if (before) {
    await Promise.allSettled([before.sendNow()]);
    return changeLine(skuNumber, send, quantity);
  }
  const answer = send();
  onTheirWay.set(skuNumber, { quantity, answer });
  tellListeners();
  try {
    return await answer;
  } finally {
    onTheirWay.delete(skuNumber);
    tellListeners();
  }
}

/**
 * For a number that the customer may go on changing: shows it at once, and sends the last one. While another is on its
 * way, it waits for that.
 */
export function debounceLineChange(skuNumber: string, quantity: number, send: () => Promise<unknown>): void {
  stopWaiting(skuNumber);
  const sendInTurn = async () => {
    const former = onTheirWay.get(skuNumber);
    if (former) await Promise.allSettled([former.answer]);
    if (waiting.get(skuNumber) !== change) return;
    stopWaiting(skuNumber);
    await changeLine(skuNumber, send, quantity);
  };
  // Whoever can't wait for the timer may come after it: both await the same.
  let answer: Promise<void> | undefined;
  const sendNow = () => (answer ??= sendInTurn());
  const timer = setTimeout(() => void sendNow().catch(() => {}), QUIET_MS);
  const change = { quantity, timer, sendNow };
  waiting.set(skuNumber, change);
  tellListeners();
}

/** Takes back what hasn't been sent yet. */
export function cancelLineChange(skuNumber: string): void {
  stopWaiting(skuNumber);
  tellListeners();
}

/** Of a customer who leaves: what waits would be sent for the next one. */
export const cancelLineChanges = (): void => [...waiting.keys()].forEach(cancelLineChange);

/**
 * Sends at once what still waits, and awaits all that is on its way: before checkout, before a line is taken out, and when
 * the cart closes. Resolves to whether the cart now holds what the customer has chosen.
 */
export async function flushLineChanges(): Promise<boolean> {
  const answers = await Promise.allSettled([
    ...[...onTheirWay.values()].map(({ answer }) => answer),
    ...[...waiting.values()].map(({ sendNow }) => sendNow()),
  ]);
  return answers.every(({ status }) => status === 'fulfilled');
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * The number that the customer has chosen, until the cart holds it. When the change is over the cart's own shows again, so a
 * failed one undoes itself.
 */
export const usePendingQuantity = (skuNumber: string): number | undefined =>
  useSyncExternalStore(subscribe, () => (waiting.get(skuNumber) ?? onTheirWay.get(skuNumber))?.quantity);

/** Whether a change of the line is on its way. */
export const useIsLineChanging = (skuNumber: string): boolean =>
  useSyncExternalStore(subscribe, () => onTheirWay.has(skuNumber));

/** Whether any line waits to be changed, or is being changed. */
export const useHasLineChanges = (): boolean =>
  useSyncExternalStore(subscribe, () => waiting.size + onTheirWay.size > 0);
