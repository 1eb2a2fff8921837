import type { Customer, World } from '../world/types';

/** Whether an account has this address, or had it before it was deleted. */
export const isEmailTaken = (
  { customers, closedAccounts }: World,
  email: string,
  currentCustomer?: Customer,
) =>
  [...customers.filter((one) => one !== currentCustomer).map((one) => one.email), ...closedAccounts].some(
    (one) => one.toLowerCase() === email.trim().toLowerCase(),
  );
