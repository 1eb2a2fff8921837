import { useSyncExternalStore } from 'react';

/** So long after the last press a new number is sent: three presses are one request. */
const QUIET_MS = 1000;

/** A change of a line that the customer has made, and that the cart doesn't hold yet. */
export interface LineChange {
  /** Shows at once. When the change is over the cart's own number shows again, so a failed one undoes itself. */
  readonly quantity?: number;
  /** On its way. Until then it can still be taken back. */
  readonly isSent: boolean;
}

/** By SKU number, for all screens: a part can be on a shelf, on its own page and in the cart at once. */
const changes = new Map<string, LineChange>();
const waiting = new Map<string, { timer: ReturnType<typeof setTimeout>; sendNow: () => void }>();
const onTheirWay = new Set<Promise<unknown>>();
const listeners = new Set<() => void>();

function put(skuNumber: string, change?: LineChange): void {
  if (change) changes.set(skuNumber, change);
  else changes.delete(skuNumber);
  for (const listener of listeners) listener();
}

function stopWaiting(skuNumber: string): void {
  clearTimeout(waiting.get(skuNumber)?.timer);
  waiting.delete(skuNumber);
}

/**
 * The one way to change a line, wherever that is pressed: nothing else is sent for the part until `send` has settled. A
 * press in the meantime is ignored and resolves to undefined.
 */
export async function changeLine<Result>(
  skuNumber: string,
  send: () => Promise<Result>,
  quantity?: number,
): Promise<Result | undefined> {
  if (changes.get(skuNumber)?.isSent) return undefined;
  stopWaiting(skuNumber);
  put(skuNumber, { quantity, isSent: true });
  const answer = send();
  onTheirWay.add(answer);
  try {
    return await answer;
  } finally {
    onTheirWay.delete(answer);
    put(skuNumber);
  }
}

/** For a number that the customer may go on changing: shows it at once, and sends the last one. */
export function changeLineSoon(skuNumber: string, quantity: number, send: () => Promise<unknown>): void {
  if (changes.get(skuNumber)?.isSent) return;
  stopWaiting(skuNumber);
  const sendNow = () => void changeLine(skuNumber, send, quantity).catch(() => {});
  waiting.set(skuNumber, { timer: setTimeout(sendNow, QUIET_MS), sendNow });
  put(skuNumber, { quantity, isSent: false });
}

/** Takes back what hasn't been sent yet. */
export function withdrawLineChange(skuNumber: string): void {
  if (!waiting.has(skuNumber)) return;
  stopWaiting(skuNumber);
  put(skuNumber);
}

/** Sends at once what still waits, and awaits all that is on its way: before checkout, and when the cart closes. */
export async function finishLineChanges(): Promise<void> {
  for (const { sendNow } of waiting.values()) sendNow();
  await Promise.allSettled(onTheirWay);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useLineChange = (skuNumber: string): LineChange | undefined =>
  useSyncExternalStore(subscribe, () => changes.get(skuNumber));

/** Whether any line waits to be changed, or is being changed. */
export const useHasLineChanges = (): boolean => useSyncExternalStore(subscribe, () => changes.size > 0);
