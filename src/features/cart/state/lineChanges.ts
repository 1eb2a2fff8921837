import { useSyncExternalStore } from 'react';

/** Three quick presses send one request. */
const DEBOUNCE_MS = 1000;

interface PendingChange {
  quantity: number;
  timer: ReturnType<typeof setTimeout>;
  sendNow: () => Promise<unknown>;
}

interface ChangeInFlight {
  /** Only set for a debounced quantity. */
  quantity?: number;
  answer: Promise<unknown>;
}

/** By SKU number. All screens share these, because a part can be on a shelf, on its page and in the cart at once. */
const pending = new Map<string, PendingChange>();
const inFlight = new Map<string, ChangeInFlight>();
const listeners = new Set<() => void>();

const notifyListeners = () => listeners.forEach((listener) => listener());

function clearPending(skuNumber: string): void {
  clearTimeout(pending.get(skuNumber)?.timer);
  pending.delete(skuNumber);
}

/**
 * Changes a line. Every screen uses this, so that a part has only one request in flight. Another call during that time
 * is ignored and resolves to undefined. A pending quantity is sent first, because `send` may build on it.
 */
export async function changeLine<Result>(
  skuNumber: string,
  send: () => Promise<Result>,
  quantity?: number,
): Promise<Result | undefined> {
  if (inFlight.has(skuNumber)) return undefined;
  const pendingChange = pending.get(skuNumber);
  if (pendingChange) {
    await Promise.allSettled([pendingChange.sendNow()]);
    return changeLine(skuNumber, send, quantity);
  }
  const answer = send();
  inFlight.set(skuNumber, { quantity, answer });
  notifyListeners();
  try {
    return await answer;
  } finally {
    inFlight.delete(skuNumber);
    notifyListeners();
  }
}

/**
 * Shows a new quantity at once, but sends only the last of several quick changes. If a request for the part is in
 * flight, the new quantity waits for it.
 */
export function debounceLineChange(skuNumber: string, quantity: number, send: () => Promise<unknown>): void {
  clearPending(skuNumber);
  const sendInTurn = async () => {
    const previous = inFlight.get(skuNumber);
    if (previous) await Promise.allSettled([previous.answer]);
    if (pending.get(skuNumber) !== change) return;
    clearPending(skuNumber);
    await changeLine(skuNumber, send, quantity);
  };
  // The timer and `flushLineChanges` may both call this. It must send only once.
  let answer: Promise<void> | undefined;
  const sendNow = () => (answer ??= sendInTurn());
  const timer = setTimeout(() => void sendNow().catch(() => {}), DEBOUNCE_MS);
  const change = { quantity, timer, sendNow };
  pending.set(skuNumber, change);
  notifyListeners();
}

/** Drops a quantity that hasn't been sent. */
export function cancelLineChange(skuNumber: string): void {
  clearPending(skuNumber);
  notifyListeners();
}

/** Called when the customer changes: pending changes must not reach the cart of the next one. */
export const cancelLineChanges = (): void => [...pending.keys()].forEach(cancelLineChange);

/**
 * Sends pending changes at once, and waits for those in flight: before checkout, before a line is removed and when the
 * cart closes. Resolves to whether all of them succeeded.
 */
export async function flushLineChanges(): Promise<boolean> {
  const answers = await Promise.allSettled([
    ...[...inFlight.values()].map(({ answer }) => answer),
    ...[...pending.values()].map(({ sendNow }) => sendNow()),
  ]);
  return answers.every(({ status }) => status === 'fulfilled');
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * The quantity that the customer has chosen, until its change has ended. Then the quantity of the cart shows again, so
 * a failed change disappears.
 */
export const usePendingQuantity = (skuNumber: string): number | undefined =>
  useSyncExternalStore(subscribe, () => (pending.get(skuNumber) ?? inFlight.get(skuNumber))?.quantity);

/** Whether a change of the line is in flight. */
export const useIsLineChanging = (skuNumber: string): boolean =>
  useSyncExternalStore(subscribe, () => inFlight.has(skuNumber));

/** Whether any line has a pending change or one in flight. */
export const useHasLineChanges = (): boolean =>
  useSyncExternalStore(subscribe, () => pending.size + inFlight.size > 0);
