import type { CheckoutAddress } from './checkoutRecords';

type Address = Partial<Pick<CheckoutAddress, 'postalCode' | 'state' | 'city' | 'address1'>>;

/** Whether there is an address: one that nobody has given yet comes with empty fields. */
export const addressIsAvailable = (address?: Address | null): boolean =>
  !!(address?.postalCode && address.state && address.city && address.address1);
