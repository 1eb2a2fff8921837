let changes = 0;

/** Called at a sign-in, at a sign-out and when a session has expired. */
export function markCustomerChanged(): void {
  changes += 1;
}

export interface CustomerGuard {
  hasChanged: () => boolean;
}

/** Create a guard before you wait. Afterwards it tells whether the customer has changed: data of one must not reach the next. */
export function guardCustomer(): CustomerGuard {
  const before = changes;
  return { hasChanged: () => changes !== before };
}
