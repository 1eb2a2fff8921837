import { guardCustomer } from '@/core/session/guardCustomer';

interface FailedAdd {
  /** How many of the part there were to be. */
  quantity: number;
  customer: ReturnType<typeof guardCustomer>;
}

const failures = new Map<string, FailedAdd>();

/**
 * By SKU number: adds that have failed, as far as the customer knows. They end with the next change of the part that works,
 * or when the customer sees the cart.
 */
export const failedAdds = {
  keep: (skuNumber: string, quantity: number) =>
    void failures.set(skuNumber, { quantity, customer: guardCustomer() }),
  get(skuNumber: string): number | undefined {
    const failure = failures.get(skuNumber);
    return failure?.customer.hasChanged() ? undefined : failure?.quantity;
  },
  forget: (skuNumber: string) => void failures.delete(skuNumber),
  forgetAll: () => failures.clear(),
};
