let customers = 0;

/** How many customers this run has had. What belongs to the last one carries the number as it is now. */
export const countCustomers = (): number => customers;

/** Called at a sign-in, a sign-out and when a session has lapsed: from here on it is somebody else's. */
export function changeCustomer(): void {
  customers += 1;
}

/** Tells later whether the customer has changed since: what was read for one must not reach the next. */
export function guardCustomer() {
  const before = customers;
  return { hasChanged: () => customers !== before };
}
